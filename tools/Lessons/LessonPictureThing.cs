using System;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>A child or a thing in the illustration of an activity.</summary>
/// <param name="Marks">The ways in which a thing is shown: "card", "bubble", "shadow", "left" or "right" (only that half), or "text" (the name itself).</param>
/// <param name="Pose">The name of a child's pose in content/animation; empty for things.</param>
/// <param name="Yaw">The angle by which a child turns to the middle, in degrees.</param>
/// <param name="Held">The thing in a child's hands, or null.</param>
internal sealed record LessonPictureThing(string[] Marks, string Name, string Pose, float Yaw, LessonPictureThing? Held)
{
    private const string With = " with ";

    private static readonly string[] KnownMarks = ["card", "shadow", "left", "right", "bubble", "text"];

    public bool IsText => Marks.Contains("text");

    public static LessonPictureThing Read(string text, float yaw)
    {
        var held = text.IndexOf(With, StringComparison.Ordinal);
        if (held > 0)
            return Read(text[..held], yaw) with { Held = Read(text[(held + With.Length)..], yaw) };
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var marks = words.TakeWhile(KnownMarks.Contains).ToArray();
        var rest = words[marks.Length..];
        return new LessonPictureThing(marks, rest.FirstOrDefault(""), string.Join(' ', rest.Skip(1)), yaw, null);
    }
}
