using System;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Lets children dance to songs that timelines play: a movement for each, with the song's name and length.</summary>
public static class SongDanceClips
{
    private const string Rest = "Stand";

    /// <summary>So many seconds before the next pose they leave the one that they hold.</summary>
    private const double Leaving = 0.35;

    /// <summary>The movements of all songs in a folder of sources, as a rig's clips are written.</summary>
    public static JObject Write(SoundSources sources) => new(new SongCatalog(sources, new SpeakerCatalog(sources)).Clips
        .Where(static song => song.IsSung).Select(static song => new JProperty(song.Name, Movement(song))));

    private static JObject Movement(Song song)
    {
        var keys = new JArray();
        var start = 0.0;
        foreach (var part in song.Parts)
        {
            foreach (var (beat, length, pose) in part.Moves)
            {
                var at = start + beat * song.BeatSeconds;
                var until = at + length * song.BeatSeconds - Leaving;
                Add(at, pose);
                if (until > at + Leaving)
                    Add(until, pose);
            }

            start += part.Bars * song.Beats * song.BeatSeconds;
        }

        Add(start, Rest);
        return new JObject { ["seconds"] = Math.Round(start, 3), ["keys"] = keys };

        void Add(double time, string pose) => keys.Add(new JArray(Math.Round(time, 3), pose == "-" ? Rest : pose));
    }
}
