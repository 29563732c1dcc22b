using Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.ActivityInfoPopup;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Keys = Client.Assets.Screens.TeacherPlatform.DIYLessons_.Popups;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>All that there is to read about one activity of a plan.</summary>
public sealed class ActivityInfoPopup(SceneObject container, Scope scope) : BasePopup(scope)
{
    private static ActivityInfoPopup? _master;

    private readonly SceneObject _container = container;

    public override object PrefabKey => Keys.ActivityInfoPopup;

    /// <summary>Makes the master, which the scope then loads.</summary>
    public static void Initialise(SceneObject container, Scope scope) => _master = new ActivityInfoPopup(container, scope);

    public static ActivityInfoPopup Create(ClassroomActivity activity)
    {
        var popup = Clone(_master!, _master!._container);
        var layout = new ActivityInfoPopupLayout(popup.SceneObject);
        layout.ActivityIcon.ShowIcon(activity.GetIcon(), popup.Scope);
        layout.TitleText.Text = activity.GetFormattedTitle() ?? "";
        layout.AimText.Text = activity.GetDescription() ?? "";
        layout.DescriptionText.SetSteps(activity.GetFormattedDescription());
        layout.CloseButton.OnClick += popup.Delete;
        popup.Show();
        return popup;
    }

    static ActivityInfoPopup() => StaticState.Register(static () => _master = null);
}
