using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>A row of children or things in the illustration of an activity.</summary>
internal sealed record LessonPictureRow(LessonPicturePlace Place, LessonPictureThing[] Things)
{
    /// <summary>The angle by which the outermost children turn to the middle, in degrees.</summary>
    private const float MaxYaw = 26;

    public static LessonPictureRow Read(SheetEntry line)
    {
        var texts = SheetEntry.ListOf(line.Text);
        var place = line.ParseWord<LessonPicturePlace>(line.Name);
        return new LessonPictureRow(place, [.. texts.Select((text, index) => LessonPictureThing.Read(text, YawOf(index)))]);

        float YawOf(int index) => texts.Length == 1 ? 0 : MaxYaw * (2f * index / (texts.Length - 1) - 1);
    }
}
