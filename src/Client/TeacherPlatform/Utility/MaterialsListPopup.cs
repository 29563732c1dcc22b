using System;
using System.Linq;
using Client.Localisation;
using GameEngine;
using Tech.Engine;

namespace Client.TeacherPlatform.Utility;

/// <summary>Asks the teacher before a lesson whether all the materials are at hand.</summary>
public static class MaterialsListPopup
{
    /// <param name="next">Called when the teacher has answered, or immediately if the lesson needs no materials.</param>
    public static void Show(Scope scope, ClassroomLesson lesson, Action? next)
    {
        var materials = lesson.GetMaterialList().FindAll(static line => !string.IsNullOrWhiteSpace(line));
        if (materials.Count == 0)
        {
            next?.Invoke();
            return;
        }

        var platform = TeacherPlatform.Instance!;
        // Always false at present, because only the second button itself selects the digital curriculum.
        var offersDigital = platform.Navigation.AllowCurriculumSelection && lesson.HasDigitalOnlyOption()
            && platform.CurriculumChoice.HasFlag(CurriculumChoice.Digital);
        GenericClassroomPopup.Show(
            scope,
            string.Format(Strings.Classroom.MaterialsListPopup.Title, RichText.Escape(lesson.Name ?? "")),
            string.Concat([Strings.Classroom.MaterialsListPopup.Message, .. materials.Select(Bullet)]),
            Strings.Classroom.MaterialsListPopup.YesLabel,
            Strings.Classroom.MaterialsListPopup.NoLabel,
            button =>
            {
                platform.SetCurriculumChoice(button == 0 ? CurriculumChoice.Blended : CurriculumChoice.Digital);
                next?.Invoke();
            },
            closeAfterButtonPressed: true,
            hide2ndButton: !offersDigital);
    }

    /// <summary>Formats a list item with a bullet and a hanging indent.</summary>
    private static string Bullet(string line) => $"\n• <indent=0.8em>{RichText.Escape(line)}</indent>";
}
