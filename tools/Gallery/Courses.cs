/*
 * Shows a browser of courses in which the whole state lies in the arguments of Open. Each click
 * handler captures the arguments for the page it leads to and calls Open again, which deletes the
 * old page and lays out a new one. The plates and the loaded icons belong to the page's scope,
 * while the background belongs to the stage and stays. Show must finish loading the asset map and
 * the classroom collection before the first page opens.
 */
using System.Collections;
using System.Linq;
using Client.Learning;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Levels;
using GameEngine;
using Velmont.Curriculum.Data.Objects;
using WrenfoldTools;

namespace Gallery;

/// <summary>The four courses, the weeks of one part of a course, and a lesson.</summary>
/// <remarks>Tap the open course for its next part, a week to open it, or the lesson's title for the next lesson.</remarks>
public sealed class Courses : LocalisedScene
{
    private const float Top = 340;

    /// <summary>
    /// Replaced on every Open. Plate and Fill register with it, so it must be new before any card
    /// is added.
    /// </summary>
    private EmptyScope _page = null!;

    protected override IEnumerator Show()
    {
        Stage.AddBackground("#EAF4FB");
        yield return CurriculumAssetMap.Initialize();
        yield return CollectionManager.Initialize(Collection.Classroom, null);
        Open(CollectionManager.CourseCollection.First());
    }

    /// <summary>
    /// The part and lesson numbers may grow without limit, as remainders wrap them round. The week
    /// is used as a plain index and must exist in the chosen part.
    /// </summary>
    private void Open(CurriculumCourse course, int part = 0, int week = 0, int number = 0)
    {
        _page?.Delete();
        _page = new EmptyScope();
        foreach (var (place, other) in CollectionManager.CourseCollection.Index())
        {
            var card = AddCard(-478, Top - 90 - place * 172, 166, 164, other.Icon, other.DisplayName!, 21, other == course);
            // The open course moves on by one part, another course starts at its first. Week and
            // lesson fall back to 0 in both cases.
            card.Clicked += () => Open(other, other == course ? part + 1 : 0);
        }

        // With three parts, part 3 shows the first again. An empty list would make the remainder
        // throw.
        var weeks = course.Levels[part % course.Levels.Count].CurriculumSubLevels;
        foreach (var (place, level) in weeks.Index())
        {
            // Fills rows of three. Place 4 is column 1 of row 1, at x = -316 + 137 = -179 and y =
            // 340 - 66 - 137 = 137.
            var card = AddCard(-316 + place % 3 * 137, Top - 66 - place / 3 * 137, 131, 130, level.CurriculumIcon, level.DisplayName!, 16, place == week);
            card.Clicked += () => Open(course, part, place);
        }

        var lessons = weeks[week].Lessons;
        AddLesson(lessons[number % lessons.Count]).Clicked += () => Open(course, part, week, number + 1);
    }

    private UiButton AddCard(float x, float y, float width, float height, CurriculumIcon? icon, string title, float size, bool isOpen)
    {
        var card = Plate(x, y, width, height, isOpen ? "#FFE08A" : "#FFFFFF");
        var picture = Stage.AddImage("Icon", 0, height * 0.15f, height * 0.55f, height * 0.55f, null, card.Transform);
        Fill(picture, icon!);
        Label(title, 0, -height * 0.29f, width - 12, height * 0.34f, size, card.Transform);
        return card.SceneObject.Add<UiButton>();
    }

    private UiButton AddLesson(ClassroomLesson lesson)
    {
        var sheet = Plate(330, 0, 470, 752, "#FFFFFF");
        var title = Stage.AddImage("Title", 0, 330, 450, 66, InterfaceStage.Plate("#FFE08A", 16), sheet.Transform);
        title.Kind = UiImageKind.Sliced;
        Label(lesson.FullDisplayName!, 0, 4, 430, 50, 24, title.Transform);
        foreach (var (place, activity) in lesson.DigitalActivities.Index())
        {
            // Rows are 110 apart, from 238 downwards. Six fit: the sixth is centred at -312 and
            // its picture ends at -362, just above the sheet's edge at -376.
            var y = 238 - place * 110;
            Fill(Stage.AddImage("Picture", -148, y, 150, 100, null, sheet.Transform), activity.LessonImage!);
            Left(Label(activity.Name!, 80, y + 32, 290, 32, 21, sheet.Transform)).Color = Color.FromHex("#1E88E5");
            Left(Label(activity.GetDescription()!, 80, y - 16, 290, 60, 17, sheet.Transform));
        }

        return title.SceneObject.Add<UiButton>();
    }

    private UiImage Plate(float x, float y, float width, float height, string colour)
    {
        var plate = Stage.AddImage("Plate", x, y, width, height, InterfaceStage.Plate(colour, 16));
        plate.Kind = UiImageKind.Sliced;
        // Only the plate is registered. Icons, titles and pictures are its children.
        _page.AddSceneObject(plate.SceneObject);
        return plate;
    }

    private UiText Label(string text, float x, float y, float width, float height, float size, Transform parent)
    {
        var label = Stage.AddText(text, x, y, width, height, size, parent);
        // The text may shrink from the given size down to 12 to fit its box, so long names need no
        // layout of their own.
        label.AutoSize = true;
        label.MinSize = 12;
        label.MaxSize = size;
        return label;
    }

    private static UiText Left(UiText label)
    {
        label.Alignment = UiAlignment.MiddleLeft;
        return label;
    }

    /// <summary>
    /// The sprite is set when the assets arrive, so the image has none until then.
    /// </summary>
    private void Fill(UiImage image, CurriculumIcon icon) =>
        CurriculumAssetMap.LoadAssets<CurriculumIconAssetMapping, IconAssets>(icon, _page).Arrived += assets => image.Sprite = assets.Value.Sprite;
}
