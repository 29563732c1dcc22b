using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Books;

/// <summary>Classifies the poses of people and animals for the layout of pictures.</summary>
internal static class BookPoses
{
    /// <summary>What authors add to the pose of an unhappy animal, as in "Fox Sit&amp;Frown".</summary>
    public const string Frown = "&Frown";

    /// <summary>The poses in which the right hand or foot acts, which the viewer sees on the left.</summary>
    private static readonly HashSet<string?> RightHanded =
    [
        "WaveUp", "WaveOut", "Reach", "PaintUp", "PaintOut", "KickR", "PointUp", "PointR", "PointDown", "ThumbUp", "HandOnEar",
    ];

    private static readonly HashSet<string?> Jumping = ["CheerUp", "StarJump", "FloatUp", "Hop"];
    private static readonly HashSet<string?> LookingUp = ["LookUp", "PointUp", "Reach", "HeadUp"];
    private static readonly HashSet<string?> Greeting = ["WaveUp", "WaveOut"];

    /// <summary>The poses in which an animal calls, cheers or is startled, and so opens its mouth. Those of people have mouths of their own.</summary>
    private static readonly HashSet<string?> Calling = ["Call", "CheerUp", "ArmsUp", "StarJump", "TalkOpen", "Surprise", "HandsOnHead", "Yawn", "SingMic"];

    /// <summary>The poses in which an animal turns down the corners of its mouth.</summary>
    private static readonly HashSet<string?> Unhappy = ["Sad", "FaceHide", "HeadShake", "HandsOnHead", "Angry", "Sob"];

    /// <summary>The poses in which both arms are stretched out or raised beside the head.</summary>
    private static readonly HashSet<string?> WithArmsOut = ["CheerUp", "ArmsUp", "StarJump", "Surprise", "HandsOnHead", "DanceR", "DiscoUp"];

    /// <summary>The poses of adults that replace those of children with a hand at the mouth, which would hide the eyes of a smaller head.</summary>
    private static readonly Dictionary<string, string> AdultPoses = new() { ["Eat"] = "Think", ["Tired"] = "Think" };

    // The beginnings of the names of poses in which somebody is lower than when standing.
    private static readonly string[] Sitting = ["Sit", "Kneel", "Crouch", "Squat"];
    private static readonly string[] Lying = ["Lie", "Asleep"];

    public static bool IsJump(string? pose) => Jumping.Contains(pose);

    public static bool IsGreeting(string? pose) => Greeting.Contains(pose);

    public static bool IsEating(string? pose) => pose == "Eat";

    /// <summary>Whether what somebody holds is at the mouth.</summary>
    public static bool HoldsAtMouth(string? pose) => pose is "Eat" or "HoldNear";

    public static bool IsCalling(string? pose) => Calling.Contains(pose);

    public static bool IsUnhappy(string? pose) => Unhappy.Contains(pose?.TrimStart('~')) || pose?.EndsWith(Frown, StringComparison.Ordinal) == true;

    public static bool HasArmsOut(string? pose) => WithArmsOut.Contains(pose);

    /// <summary>The pose with everything that belongs to it in a still picture: closed eyes, or food in both hands before the mouth.</summary>
    public static string? Complete(string? pose, bool isAdult) => pose switch
    {
        "LieSleep" => "LieSleep&EyesShut",
        "Yawn" => "EyesShut&Tired",
        "Eat" when !isAdult => "HoldNear",
        _ => pose,
    };

    /// <summary>Whether the chin lies on the chest, where an open mouth would look like a tie.</summary>
    public static bool HangsHead(string? pose) => pose == "Sad";

    /// <summary>The pose in which an adult does the same as a child.</summary>
    public static string OfAdult(string pose) => AdultPoses.GetValueOrDefault(pose, pose);

    public static bool IsLying(string? pose) => pose != null && Lying.Any(start => pose.StartsWith(start, StringComparison.Ordinal));

    public static bool IsAsleep(string? pose) => pose == "Asleep";

    /// <summary>Whether people in the pose look at something above them.</summary>
    public static bool LooksUp(string? pose) => LookingUp.Contains(pose);

    /// <summary>The pose in which the other hand or foot acts, if only one of them does; otherwise the pose itself.</summary>
    public static string? WithLeftHand(string? pose) => RightHanded.Contains(pose) ? "~" + pose : pose;

    /// <summary>The pose in which the other hand or foot acts.</summary>
    public static string Mirrored(string pose) => pose.StartsWith('~') ? pose[1..] : WithLeftHand(pose)!;

    /// <summary>The pose with the eyes turned to the left (-1) or right (1) of the picture.</summary>
    public static string WithEyes(string pose, int side) => pose + (side < 0 ? "&EyesR" : "&EyesL");

    /// <summary>The height above the ground of the head's upper end, compared with a standing person.</summary>
    public static float HeightOf(string pose)
    {
        if (IsJump(pose))
            return 1.28f;
        if (IsLying(pose))
            return 0.5f;
        return Sitting.Any(start => pose.StartsWith(start, StringComparison.Ordinal)) ? 0.76f : 1;
    }
}
