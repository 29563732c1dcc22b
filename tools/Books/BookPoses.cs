using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Books;

/// <summary>Classifies the poses of people and animals for the layout of pictures.</summary>
internal static class BookPoses
{
    /// <summary>The ending of the poses of unhappy people and animals, as in "Fox Sit&amp;Frown".</summary>
    public const string Frown = "&Frown";

    /// <summary>The ending of the poses of angry animals, as in "Bear Stand&amp;Scowl".</summary>
    public const string Scowl = "&Scowl";

    /// <summary>The pose of whoever eats or smells something.</summary>
    private const string AtMouth = "HoldAtMouth";

    /// <summary>The pose that shuts the eyes of sleepers.</summary>
    private const string ShutEyes = "EyesAsleep";

    // The endings of poses that move the head to look at something.
    private const string RaisedGaze = "&LookUp";
    private const string LevelGaze = "&LookAhead";
    private const string BowedGaze = "&LookDown";

    /// <summary>The poses in which the right hand or foot acts, which the viewer sees on the left.</summary>
    private static readonly HashSet<string?> RightHanded =
    [
        "WaveUp", "WaveOut", "Reach", "PaintUp", "PaintOut", "KickR", "PointUp", "PointR", "PointDown", "ThumbUp", "HandOnEar", "Think", "FluteR", "TrumpetR",
        "BrushTeeth",
    ];

    private static readonly string[] Gazes = [RaisedGaze, LevelGaze, BowedGaze];

    /// <summary>The poses that tilt the head back, which lets somebody look over what is not above.</summary>
    private static readonly HashSet<string?> WithHeadBack = ["CheerUp", "ArmsUp", "StarJump", "Surprise", "Reach", "FloatUp"];

    private static readonly HashSet<string?> Jumping = ["CheerUp", "StarJump", "FloatUp", "Hop"];
    private static readonly HashSet<string?> LookingUp = ["LookUp", "PointUp", "Reach", "HeadUp"];

    /// <summary>The poses of whoever greets or listens with one hand. The outer one is seen best, and hides no face.</summary>
    private static readonly HashSet<string?> OuterHanded = ["WaveUp", "WaveOut", "ThumbUp", "HandOnEar"];

    /// <summary>The poses in which an animal calls, cheers or is startled, and so opens its mouth. Those of people have mouths of their own.</summary>
    private static readonly HashSet<string?> Calling = ["Call", "CheerUp", "ArmsUp", "StarJump", "TalkOpen", "Surprise", "HandsOnHead"];

    /// <summary>The poses in which an animal turns down the corners of its mouth.</summary>
    private static readonly HashSet<string?> Unhappy = ["Sad", "FaceHide", "HeadShake", "HandsOnHead", "Angry"];

    /// <summary>The poses whose raised or outstretched arms make a figure wider, and would hide its face if the head were bowed.</summary>
    private static readonly HashSet<string?> WithArmsOut = ["CheerUp", "ArmsUp", "StarJump", "Surprise", "HandsOnHead", "DanceR", "DiscoUp"];

    /// <summary>The parts of the names of poses in which somebody is asleep, hides the face, runs, or is busy with something at hand.</summary>
    private static readonly string[] Busy =
    [
        "Asleep", "Lie", "EyesShut", "Yawn", "Tired", "Sob", "Sad", "FaceHide", "HandToReader", "Run", "Step", "Gallop", "Eat", "HoldNear", "LookR", "LookAt",
        "Type", "Drum", "Flute", "Trumpet", "Guitar", "Mic", "Stir", "Paint", "Brush", "Work", "Dance", "Disco", "Kick", "Graze", "Tummy",
    ];

    /// <summary>The poses that replace animated ones in pictures of people, because the hand would be at the cheek or in the hair.</summary>
    private static readonly Dictionary<string, string> FreeHandPoses = new()
    {
        ["WaveUp"] = "WaveOpen",
        ["ThumbUp"] = "ThumbOut",
        ["HandOnEar"] = "HandBeforeHair",
    };

    /// <summary>The poses of adults that replace those of children with hands at the face, which would hide a smaller head.</summary>
    private static readonly Dictionary<string, string> AdultPoses = new()
    {
        ["Tired"] = "Think",
        ["EyesAsleep&Tired"] = "EyesAsleep&TiredGrown",
        ["Surprise"] = "TalkOpen",
        [AtMouth] = "HoldAtMouthGrown",
        ["HandOnHeart"] = "HandOnChest",
    };

    // The beginnings of the names of poses in which somebody is lower than when standing.
    private static readonly string[] Sitting = ["Sit", "Kneel", "Crouch", "Squat"];
    private static readonly string[] Lying = ["Lie", "Asleep"];

    public static bool IsJump(string? pose) => Jumping.Contains(ActionOf(pose));

    public static bool UsesOuterHand(string? pose) => OuterHanded.Contains(pose);

    /// <summary>Whether the body turns less than usual, because the pose itself turns the head or has the hands beside the face.</summary>
    /// <param name="isHeadLow">Whether the hands would hide the face of somebody surprised, as with a bowed head and with the low heads of animals.</param>
    public static bool TurnsLess(string? pose, bool isHeadLow) => WithoutMood(pose) switch
    {
        "Think" or "HandsOnHead" => true,
        "Surprise" => isHeadLow,
        _ => false,
    };

    /// <summary>Whether the pose itself turns the head to the side.</summary>
    public static bool TurnsHead(string? pose) => pose == "Think";

    /// <summary>Whether a hand touches the head. If the head were raised or bowed, it would leave the hand or run into it.</summary>
    public static bool HasHandAtHead(string pose) =>
        WithoutMood(pose) is "Think" or "HandOnEar" or "TouchHair" or "HandsOnHead";

    /// <summary>Whether somebody in the pose looks or points at something above or below.</summary>
    public static bool LooksAtThing(string? pose) => pose is "LookDown" or "PointDown" or "LookUp" or "PointUp";

    /// <summary>Whether an animal has its head far before its body.</summary>
    public static bool IsStretchedOut(string? pose) => ActionOf(pose) == "GallopOut";

    /// <summary>Whether somebody in the pose can look at whatever the text speaks of.</summary>
    public static bool IsFreeToLook(string pose) => !Busy.Any(part => pose.Contains(part, StringComparison.Ordinal));

    /// <summary>Whether what somebody holds is at the mouth.</summary>
    public static bool HoldsAtMouth(string? pose) => pose == AtMouth;

    public static bool IsCalling(string? pose) => Calling.Contains(pose);

    public static bool IsUnhappy(string? pose) => Unhappy.Contains(pose?.TrimStart('~')) || WithoutMood(pose) != pose;

    /// <summary>Whether an animal lowers its brows.</summary>
    public static bool IsAngry(string pose) => pose.EndsWith(Scowl, StringComparison.Ordinal);

    /// <summary>The pose of somebody unhappy or angry, without the expression.</summary>
    public static string? WithoutMood(string? pose) => pose?.Replace(Frown, "", StringComparison.Ordinal).Replace(Scowl, "", StringComparison.Ordinal);

    public static bool HasArmsOut(string? pose) => WithArmsOut.Contains(pose);

    /// <summary>The pose with everything that belongs to it in a still picture, such as closed eyes, or food in both hands before the mouth.</summary>
    public static string? Complete(string? pose) => pose switch
    {
        "LieSleep" => "LieSleep&EyesAsleep",
        "Yawn" => "EyesAsleep&Tired",
        "Eat" or "HoldNear" => AtMouth,
        // Whoever kicks a ball looks at it.
        "KickR" or "~KickR" => pose + BowedGaze,
        // "EyesShut" draws arches, which look like laughing eyes in a still picture.
        _ => pose?.Replace("EyesShut", ShutEyes, StringComparison.Ordinal),
    };

    /// <summary>Whether somebody lies or has shut eyes, like a sleeper, whose mouth stays shut as well.</summary>
    public static bool HasShutEyes(string pose) => IsLying(pose) || pose.Contains(ShutEyes, StringComparison.Ordinal);

    /// <summary>Whether what somebody holds is at the ear.</summary>
    public static bool HoldsAtEar(string? pose) => pose?.TrimStart('~') == "HandOnEar";

    /// <summary>Whether the lips close round the mouthpiece of an instrument.</summary>
    public static bool BlowsInstrument(string? pose) => pose?.TrimStart('~') is "FluteR" or "TrumpetR";

    /// <summary>Whether the chin lies on the chest, where an open mouth would look like a tie.</summary>
    public static bool HangsHead(string? pose) => pose == "Sad";

    /// <summary>The pose in which a person does the same, with the hand away from the head or before the hair.</summary>
    /// <remarks>It does not suit people who hold something large, or something at the ear.</remarks>
    /// <param name="hasPigtails">Whether a hand beside the head would half cover a bobble.</param>
    public static string WithFreeHand(string pose, bool hasPigtails)
    {
        var action = pose.TrimStart('~');
        var mirroring = pose[..^action.Length];
        if (hasPigtails && action == "WaveUp")
            return mirroring + "WaveBesideHair";
        return FreeHandPoses.TryGetValue(action, out var free) ? mirroring + free : pose;
    }

    /// <summary>The pose in which an adult does the same as a child.</summary>
    public static string OfAdult(string pose) => AdultPoses.GetValueOrDefault(pose, pose);

    public static bool IsLying(string? pose) => pose != null && Lying.Any(start => pose.StartsWith(start, StringComparison.Ordinal));

    public static bool IsAsleep(string? pose) => pose == "Asleep";

    /// <summary>Whether somebody in the pose looks at something above.</summary>
    public static bool LooksUp(string? pose) => LookingUp.Contains(pose);

    /// <summary>The pose in which somebody runs to the left. It mirrors the one for running to the right, so that both pictures look alike.</summary>
    public static string? RunningLeft(string? pose) => pose is "RunL" or "SprintL" ? "~" + pose : pose;

    /// <summary>The pose in which the other hand or foot acts, if the pose is one of <see cref="RightHanded"/>; otherwise the pose itself.</summary>
    public static string? WithLeftHand(string? pose) => RightHanded.Contains(pose) ? "~" + pose : pose;

    /// <summary>The pose in which the other hand or foot acts.</summary>
    public static string Mirrored(string pose) => pose.StartsWith('~') ? pose[1..] : WithLeftHand(pose)!;

    /// <summary>The ending of a pose in which somebody looks at something, or null if turning the body is enough.</summary>
    /// <param name="slope">The rise of the gaze from the eyes: 1 for half a right angle upwards, -1 for half a right angle downwards.</param>
    public static string? GazeOf(string pose, float slope)
    {
        const float MinRise = 0.45f;
        const float MinFall = 0.28f;

        // Something up to here counts as not above the eyes.
        const float MaxLevelSlope = 0.1f;
        return slope switch
        {
            > MinRise => RaisedGaze,
            < -MinFall => BowedGaze,
            <= MaxLevelSlope when WithHeadBack.Contains(WithoutMood(pose)) => LevelGaze,
            _ => null,
        };
    }

    public static bool BowsHead(string pose) => pose.EndsWith(BowedGaze, StringComparison.Ordinal);

    /// <summary>The pose without what moves the head to look at something.</summary>
    public static string WithoutGaze(string pose)
    {
        var gaze = Array.Find(Gazes, gaze => pose.EndsWith(gaze, StringComparison.Ordinal));
        return gaze == null ? pose : pose[..^gaze.Length];
    }

    /// <summary>Whether an animal neither lies nor sits.</summary>
    public static bool IsStanding(string pose) => !IsLying(pose) && !Sitting.Any(start => pose.StartsWith(start, StringComparison.Ordinal));

    /// <summary>The height above the ground of the head's upper end, compared with a standing person.</summary>
    public static float HeightOf(string pose)
    {
        if (IsJump(pose) || IsStretchedOut(pose))
            return 1.28f;
        if (IsLying(pose))
            return 0.5f;
        return Sitting.Any(start => pose.StartsWith(start, StringComparison.Ordinal)) ? 0.92f : 1;
    }

    /// <summary>The pose without an expression or a gaze.</summary>
    private static string? ActionOf(string? pose) => pose == null ? null : WithoutMood(WithoutGaze(pose));
}
