using System.Numerics;
using Client.Layouts.Screens.TeacherPlatform.PlayLesson.ActivityInstructionsPopup;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Tech.Localisation;
using Keys = Client.Assets.Screens.TeacherPlatform.PlayLesson;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>Tells the teacher, in the middle of a lesson, how an activity goes. It ends with the lesson's player.</summary>
public sealed class ActivityInstructionsPopup(PlayLessonsSection playLessons) : BasePopup(playLessons.ActivityPlayer!)
{
    // Downwards, so that the text starts at its top.
    private static readonly Vector2 StartVelocity = new(0, -1000);

    private static ActivityInstructionsPopup? _master;

    private ActivityInstructionsPopupLayout _layout = null!;
    private ClassroomActivity _activity = null!;

    public override object PrefabKey => Keys.ActivityInstructionsPopup;

    public PlayLessonsSection PlayLessons { get; } = playLessons;

    /// <summary>Makes the master, which the player then loads.</summary>
    public static void Initialise(PlayLessonsSection playLessons) => _master = new ActivityInstructionsPopup(playLessons);

    public static ActivityInstructionsPopup Create(ClassroomActivity activity)
    {
        var popup = Clone(_master!, _master!.PlayLessons.Layout.PopupsContainer);
        popup._activity = activity;
        popup.SetData();
        popup.Show();
        return popup;
    }

    public void SetData()
    {
        _layout.ActivityIconImage.ShowIcon(_activity.GetIcon(), Scope);
        _layout.CloseButton.OnClick += Delete;
        _layout.TitleText.Text = ForLanguage(_activity.GetFormattedTitle());
        _layout.DescriptionText.Text = ForLanguage(_activity.GetFormattedInstructions());
        PlaceBelowTitle();
        _layout.ScrollView.Velocity = StartVelocity;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ActivityInstructionsPopupLayout(SceneObject);
    }

    private static string ForLanguage(string? text) => (LocalisationManager.Language == Language.Thai ? ThaiStringFormatter.Format(text) : text) ?? "";

    /// <summary>Moves the line, and the text below it, down by the height of the title.</summary>
    private void PlaceBelowTitle()
    {
        var title = _layout.TitleText;
        var line = _layout.LineRectTransform;
        title.RebuildNow();
        var y = line.AnchoredPosition.Y - title.RenderedHeight - _layout.TitleRectTransform.AnchoredPosition.Y - title.FontSize * title.LineSpacing / 100;
        line.AnchoredPosition = line.AnchoredPosition with { Y = y };
        _layout.ScrollViewRectTransform.OffsetMax = _layout.ScrollViewRectTransform.OffsetMax with { Y = y };
    }
}
