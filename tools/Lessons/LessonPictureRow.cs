using System;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>Some children or things side by side in the picture of an activity.</summary>
/// <param name="Place">"wall", "screen", "back", "table", "front" or "floor".</param>
internal sealed record LessonPictureRow(string Place, LessonPictureThing[] Things)
{
    private const float MostYaw = 26;

    public static LessonPictureRow Read(SheetEntry line)
    {
        var texts = line.Text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        float YawOf(int index) => texts.Length == 1 ? 0 : MostYaw * (2f * index / (texts.Length - 1) - 1);
        return new LessonPictureRow(line.Name, [.. texts.Select((text, i) => LessonPictureThing.Read(text, YawOf(i)))]);
    }
}
