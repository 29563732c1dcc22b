using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Lets figures whose eyes and mouths are joints blink and speak during their clips.</summary>
/// <remarks>Each entry of faces.json that names a pose also gives the weight of that pose over time, by the words in the names of clips.</remarks>
public sealed class FaceMotion
{
    /// <summary>Loops shorter than this, such as a walk, do not animate the face by default, because they end before the first blink.</summary>
    private const float MinBlinkingLoopSeconds = 1.5f;

    private readonly (string Pose, MotionWords Words, JObject? Default)[] _faces;

    /// <param name="faces">The parsed <c>faces.json</c>, or null if there is none.</param>
    public FaceMotion(JObject? faces) => _faces = [.. (faces ?? []).PropertyValues()
        .Where(static face => face["pose"] != null)
        .Select(static face => ((string)face["pose"]!, new MotionWords([(JObject)face["words"]!]), face["usual"] as JObject))];

    /// <summary>The animated values of the face in a clip. There are none if the rig lacks the poses.</summary>
    public IEnumerable<KeyedValues> Write(string clip, float seconds, bool loops, Rig rig) =>
        _faces.Where(face => rig.PoseNames.Contains(face.Pose)).SelectMany(face =>
        {
            var defaultMotion = loops && seconds < MinBlinkingLoopSeconds ? null : face.Default;
            var motion = face.Words.Find(clip)?.Motion ?? defaultMotion;
            return motion == null ? [] : ClipBaker.Bake(rig, Keys(motion, motion == face.Default, rig.Pose(face.Pose), seconds), seconds, loops);
        });

    /// <summary>Returns the keys of a motion. A motion with a period ("seconds") is repeated until the clip ends, and any other is played once.</summary>
    /// <param name="mustFinish">Whether to leave out the last blink if the clip ends during it, which would leave the eyes shut.</param>
    private static List<(float, KeyPose, KeyEasing)> Keys(JObject motion, bool mustFinish, KeyPose pose, float seconds)
    {
        var keys = new List<(float, KeyPose, KeyEasing)>();
        var period = (float?)motion["seconds"] ?? float.MaxValue;
        for (var start = 0f; start < seconds; start += period)
        {
            var round = motion["keys"]!.Select(key => (Time: start + (float)key[0]!, Weight: (float)key[1]!)).ToList();
            var fitting = round.FindAll(key => key.Time < seconds);
            if (mustFinish && fitting.Count < round.Count)
                fitting = fitting.GetRange(0, fitting.FindLastIndex(static key => key.Weight == 0) + 1);
            keys.AddRange(fitting.Select(key => (key.Time, pose.Weighted(key.Weight), KeyEasing.Smooth)));
        }

        return keys;
    }
}
