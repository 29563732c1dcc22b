using System.Numerics;
using Client.Layouts.Screens.TeacherPlatform.PlayLesson.ActivityInstructionsPopup;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Tech.Localisation;
using Keys = Client.Assets.Screens.TeacherPlatform.PlayLesson;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>A popup that shows the teacher the instructions of an activity during a lesson.</summary>
public sealed class ActivityInstructionsPopup(PlayLessonsSection playLessons) : BasePopup(playLessons.ActivityPlayer!)
{
    /// <summary>Scrolls the text to its beginning when the popup opens.</summary>
    private static readonly Vector2 StartVelocity = new(0, -1000);

    private ActivityInstructionsPopupLayout _layout = null!;
    private ClassroomActivity _activity = null!;

    public override object PrefabKey => Keys.ActivityInstructionsPopup;

    public PlayLessonsSection PlayLessons { get; } = playLessons;

    /// <summary>Creates the master, which the lesson's player then loads.</summary>
    public static void Initialise(PlayLessonsSection playLessons) => _ = new ActivityInstructionsPopup(playLessons);

    public static ActivityInstructionsPopup Create(ClassroomActivity activity)
    {
        var master = PlayLessonsSection.ActivityPlayerInstance!.FindMaster<ActivityInstructionsPopup>()!;
        var popup = Clone(master, master.PlayLessons.Layout.PopupsContainer);
        popup._activity = activity;
        popup.SetData();
        popup.Show();
        return popup;
    }

    public void SetData()
    {
        _layout.ActivityIconImage.ShowIcon(_activity.GetIcon(), Scope);
        _layout.CloseButton.OnClick += Delete;
        _layout.TitleText.Text = FormatForLanguage(_activity.GetFormattedTitle());
        _layout.DescriptionText.Text = FormatForLanguage(_activity.GetFormattedInstructions());
        PlaceBelowTitle();
        _layout.ScrollView.Velocity = StartVelocity;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ActivityInstructionsPopupLayout(SceneObject);
    }

    private static string FormatForLanguage(string? text) =>
        (LocalisationManager.Language == Language.Thai ? ThaiStringFormatter.Format(text) : text) ?? "";

    /// <summary>Places the separator line just below the title, and the upper edge of the text at the line.</summary>
    private void PlaceBelowTitle()
    {
        var title = _layout.TitleText;
        var line = _layout.LineRectTransform;
        // The line spacing is a percentage of the font size.
        var spacing = title.FontSize * title.LineSpacing / 100;
        var y = line.AnchoredPosition.Y - title.RenderedHeight - _layout.TitleRectTransform.AnchoredPosition.Y - spacing;
        PlaceLine(line, _layout.ScrollViewRectTransform, y);
    }
}
