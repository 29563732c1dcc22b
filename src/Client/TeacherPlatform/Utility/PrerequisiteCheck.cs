using System.Collections.Generic;
using System.Linq;
using Client.Localisation;
using Tech.Flow;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform.Utility;

/// <summary>Checks and lists the lessons that should be taught before another one. Not used at present.</summary>
public static class PrerequisiteCheck
{
    public const int MaxLevelLessonsInPreReq = 5;

    /// <summary>Lists the first lessons, one per line, and says how many more there are.</summary>
    public static string ToLinedString(IReadOnlyCollection<string> preRequisites)
    {
        var text = string.Concat(preRequisites.Take(MaxLevelLessonsInPreReq).Select(static name => name + "\n"));
        var left = preRequisites.Count - MaxLevelLessonsInPreReq;
        return left > 0 ? text + string.Format(Strings.PrerequisitePopup.AndMore, left) : text;
    }

    /// <summary>Always allows the lesson, because the curriculum does not define prerequisites.</summary>
    public static Future<bool> ConfirmPreRequisites(ClassroomLesson lesson, Class? classData) => new() { Value = true };
}
