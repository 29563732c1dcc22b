using System;
using System.Linq;
using Client.Localisation;
using GameEngine;
using Tech.Engine;

namespace Client.TeacherPlatform.Utility;

/// <summary>Asks before a lesson whether the teacher has all that it needs.</summary>
public static class MaterialsListPopup
{
    /// <param name="next">Runs when the teacher goes on; at once if the lesson needs nothing.</param>
    public static void Show(Scope scope, ClassroomLesson lesson, Action? next)
    {
        var materials = lesson.GetMaterialList().FindAll(static line => !string.IsNullOrWhiteSpace(line));
        if (materials.Count == 0)
        {
            next?.Invoke();
            return;
        }

        var platform = TeacherPlatform.Instance!;
        var offersDigital = platform.Navigation.AllowCurriculumSelection && lesson.HasDigitalOnlyOption()
            && platform.CurriculumChoice.HasFlag(CurriculumChoice.Digital);
        GenericClassroomPopup.Show(
            scope,
            string.Format(Strings.Classroom.MaterialsListPopup.Title, $"“{RichText.Escape(lesson.Name ?? "")}”"),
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

    /// <summary>A line of a list, of which the wrapped part begins below its first word.</summary>
    private static string Bullet(string line) => $"\n• <indent=0.8em>{RichText.Escape(line)}</indent>";
}
