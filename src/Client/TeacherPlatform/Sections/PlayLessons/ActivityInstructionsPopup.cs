using Client.Layouts.Screens.TeacherPlatform.PlayLesson.ActivityInstructionsPopup;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Tech.General;
using Tech.Localisation;
using Keys = Client.Assets.Screens.TeacherPlatform.PlayLesson;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>Tells the teacher, in the middle of a lesson, how an activity goes.</summary>
public sealed class ActivityInstructionsPopup(PlayLessonsSection playLessons, Scope player) : BasePopup(player)
{
    private static ActivityInstructionsPopup? _master;

    public override object PrefabKey => Keys.ActivityInstructionsPopup;

    public PlayLessonsSection PlayLessons { get; } = playLessons;

    /// <summary>Makes the master, which the player then loads.</summary>
    public static void Initialise(PlayLessonsSection playLessons, Scope player) => _master = new ActivityInstructionsPopup(playLessons, player);

    public static ActivityInstructionsPopup Create(ClassroomActivity activity)
    {
        var popup = Clone(_master!, _master!.PlayLessons.Layout.PopupsContainer);
        var layout = new ActivityInstructionsPopupLayout(popup.SceneObject);
        layout.ActivityIconImage.ShowIcon(activity.GetIcon(), popup.Scope);
        layout.TitleText.Text = ForLanguage(activity.GetFormattedTitle());
        layout.DescriptionText.SetSteps(ForLanguage(activity.GetFormattedInstructions()));
        layout.CloseButton.OnClick += popup.Delete;
        popup.Show();
        return popup;
    }

    static ActivityInstructionsPopup() => StaticState.Register(static () => _master = null);

    private static string ForLanguage(string? text) => (LocalisationManager.Language == Language.Thai ? ThaiStringFormatter.Format(text) : text) ?? "";
}
