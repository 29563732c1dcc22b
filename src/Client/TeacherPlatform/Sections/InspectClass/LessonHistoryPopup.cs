using System;
using Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.ClassHistoryPopup;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass_.Popups;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>Lists the activities of a past lesson, with the time that each took.</summary>
public sealed class LessonHistoryPopup(Scope scope) : BasePopup(scope)
{
    public override object PrefabKey => Keys.ClassHistoryPopup;

    /// <summary>Creates the masters of the popup and of its lines, which the section then loads.</summary>
    public static void Initialise(InspectClass inspectClass)
    {
        _ = new LessonHistoryPopup(inspectClass);
        _ = new LessonHistoryActivityItem(inspectClass);
    }

    public static LessonHistoryPopup Create(HistoricalLessonComplex taught)
    {
        var platform = TeacherPlatform.Instance!;
        var popup = Clone(platform.Navigation.InspectClass.FindMaster<LessonHistoryPopup>()!, platform.PopupsContainer!);
        popup.SetData(taught);
        popup.Show();
        return popup;
    }

    private void SetData(HistoricalLessonComplex taught)
    {
        var layout = new ClassHistoryPopupLayout(SceneObject);
        layout.TitleText.Text = HistoryRow.LessonOf(taught)?.DisplayName ?? RichText.Escape(taught.LessonName ?? "");
        layout.CloseButton.OnClick += Delete;
        foreach (var played in taught.Activities ?? [])
            AddLine(played, layout.ContentRectTransform.SceneObject);
    }

    private void AddLine(HistoricalActivity played, SceneObject list)
    {
        var line = SetDependant(Scope.CloneMaster<LessonHistoryActivityItem>());
        try
        {
            line.SetData(played);
            line.AppendTo(list);
        }
        catch (Exception exception)
        {
            // The activity may have been removed from the curriculum since then. Show the others.
            EngineLog.Warning($"An activity is missing from the lesson history: {exception.Message}");
            line.Delete();
        }
    }
}
