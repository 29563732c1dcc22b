using System;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Writes an animation clip for each sung song that timelines play, in which the children dance to it.</summary>
public static class SongDanceClips
{
    private const string RestPose = "Stand";

    /// <summary>The time in which the children move from one pose to the next.</summary>
    private const double TransitionSeconds = 0.35;

    /// <summary>Returns the clips by the names of their songs, in the format of a rig's clips.</summary>
    public static JObject Write(SoundSources sources) => new(new SongCatalog(sources, new SpeakerCatalog(sources)).Clips
        .Where(static song => song.IsSung).Select(static song => new JProperty(song.Name, CreateClip(song))));

    private static JObject CreateClip(Song song)
    {
        var keys = new JArray();
        var partStart = SungPhrase.LeadSeconds;
        foreach (var part in song.Parts)
        {
            foreach (var move in part.Poses)
            {
                var pose = move.IsRest ? RestPose : move.Text;
                var start = partStart + move.Beat * song.BeatSeconds;
                var end = start + move.Length * song.BeatSeconds - TransitionSeconds;
                AddKey(start, pose);
                if (end > start + TransitionSeconds)
                    AddKey(end, pose);
            }

            partStart += song.SecondsOf(part);
        }

        AddKey(partStart, RestPose);
        return new JObject { ["seconds"] = Math.Round(partStart, 3), ["keys"] = keys };

        void AddKey(double time, string pose) => keys.Add(new JArray(Math.Round(time, 3), pose));
    }
}
