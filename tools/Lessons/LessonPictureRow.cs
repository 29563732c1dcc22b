using System;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>A row of children or things in the illustration of an activity.</summary>
/// <param name="Place">The part of the classroom: "wall", "screen", "back", "table", "front" or "floor".</param>
internal sealed record LessonPictureRow(string Place, LessonPictureThing[] Things)
{
    /// <summary>The angle by which the outermost children turn to the middle, in degrees.</summary>
    private const float MaxYaw = 26;

    public static LessonPictureRow Read(SheetEntry line)
    {
        var texts = line.Text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        return new LessonPictureRow(line.Name, [.. texts.Select((text, index) => LessonPictureThing.Read(text, YawOf(index)))]);

        float YawOf(int index) => texts.Length == 1 ? 0 : MaxYaw * (2f * index / (texts.Length - 1) - 1);
    }
}
