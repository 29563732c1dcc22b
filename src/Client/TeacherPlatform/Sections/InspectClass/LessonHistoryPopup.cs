using Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.ClassHistoryPopup;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass_.Popups;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>The activities of a lesson that was taught, with the time that each took.</summary>
public sealed class LessonHistoryPopup(Scope scope) : BasePopup(scope)
{
    public override object PrefabKey => Keys.ClassHistoryPopup;

    /// <param name="scope">Holds the masters of the popup and of its lines.</param>
    public static LessonHistoryPopup Create(Scope scope, HistoricalLessonComplex taught)
    {
        var popup = Clone(scope.FindMaster<LessonHistoryPopup>()!, TeacherPlatform.Instance!.PopupsContainer!);
        var layout = new ClassHistoryPopupLayout(popup.SceneObject);
        layout.TitleText.Text = HistoryRow.LessonOf(taught)?.DisplayName ?? RichText.Escape(taught.LessonName ?? "");
        layout.CloseButton.OnClick += popup.Delete;
        foreach (var played in taught.Activities ?? [])
        {
            if (!CollectionManager.CurriculumObjects.TryGet(played.ActivityId, out var found) || found is not ClassroomActivity activity)
                continue;
            var line = popup.SetDependant(scope.CloneMaster<LessonHistoryActivityItem>());
            line.AppendTo(layout.ContentRectTransform.SceneObject);
            line.SetData(activity, played.TimeSpent);
        }

        popup.Show();
        return popup;
    }
}
