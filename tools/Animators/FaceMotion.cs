using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Lets figures blink and speak during their clips, where their eyes and mouths are joints and no pictures.</summary>
/// <remarks>Each face of faces.json that names a pose says by the words of clips how far that pose is taken on.</remarks>
public sealed class FaceMotion
{
    /// <summary>A shorter loop would blink with every step.</summary>
    private const float ShortestLoop = 1.5f;

    private readonly (string Pose, MotionWords Words, JObject? Usual)[] _faces;

    /// <param name="faces">The source faces.json.</param>
    public FaceMotion(JObject? faces) => _faces = [.. (faces ?? []).PropertyValues()
        .Where(static face => face["pose"] != null)
        .Select(static face => ((string)face["pose"]!, new MotionWords([(JObject)face["words"]!]), face["usual"] as JObject))];

    /// <summary>The values of the face in a clip of a rig; none if the rig lacks the poses.</summary>
    public IEnumerable<KeyedValues> Write(string clip, float seconds, bool loops, Rig rig) =>
        _faces.Where(face => rig.PoseNames.Contains(face.Pose)).SelectMany(face =>
        {
            var motion = face.Words.Find(clip)?.Motion ?? (loops && seconds < ShortestLoop ? null : face.Usual);
            return motion == null ? [] : ClipBaker.Bake(rig, Keys(motion, motion == face.Usual, rig.Pose(face.Pose), seconds), seconds, loops);
        });

    /// <summary>Repeats the motion until the clip is over.</summary>
    /// <param name="isUsual">Whether it is a blink or the like, which is left out where it would not end before the clip.</param>
    private static List<(float, KeyPose, MotionEase)> Keys(JObject motion, bool isUsual, KeyPose pose, float seconds)
    {
        var keys = new List<(float, KeyPose, MotionEase)>();
        var roundSeconds = (float?)motion["seconds"] ?? float.MaxValue;
        for (var start = 0f; start < seconds; start += roundSeconds)
        {
            var round = motion["keys"]!.Select(key => (Time: start + (float)key[0]!, Share: (float)key[1]!)).ToList();
            var fitting = round.FindAll(key => key.Time < seconds);
            if (isUsual && fitting.Count < round.Count)
                fitting = fitting.GetRange(0, fitting.FindLastIndex(static key => key.Share == 0) + 1);
            keys.AddRange(fitting.Select(key => (key.Time, pose.Share(key.Share), MotionEase.Smooth)));
        }

        return keys;
    }
}
