using System;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>A row of children or things in the illustration of an activity.</summary>
internal sealed record LessonPictureRow(LessonPicturePlace Place, LessonPictureThing[] Things)
{
    /// <summary>The angle by which the outermost children turn to the middle, in degrees.</summary>
    private const float MaxYaw = 26;

    public static LessonPictureRow Read(SheetEntry line)
    {
        if (!Enum.TryParse<LessonPicturePlace>(line.Name, ignoreCase: true, out var place))
            throw line.Fault($"\"{line.Name}\" is no place; there are {string.Join(", ", Enum.GetNames<LessonPicturePlace>()).ToLowerInvariant()}");
        var texts = line.Text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        return new LessonPictureRow(place, [.. texts.Select((text, index) => LessonPictureThing.Read(text, YawOf(index)))]);

        float YawOf(int index) => texts.Length == 1 ? 0 : MaxYaw * (2f * index / (texts.Length - 1) - 1);
    }
}
