/*
 * Answers classroom requests from the JSON tree in the account's data, which is the only state it
 * works on. ApiHost calls Answer, while it holds the lock on that tree, for requests that
 * SharedApi has left unanswered. Answer picks a handler by pattern; the helpers select the entries
 * of one class and unwrap the pupil or lesson inside. The POST handlers alter the tree in place,
 * and ApiHost saves the account after a successful one.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Answers the requests that only the teachers' edition sends.</summary>
internal static class ClassroomApi
{
    /// <summary>The members of each posted record, by its path.</summary>
    public static readonly Dictionary<string, string> Records = new()
    {
        ["classes/*"] = "Id Name AgeGroup Duration ClassDays CourseId NextScheduledLesson",
        ["classes/*/History"] = "Id LessonId LessonName StartedAt TeacherId Teacher TimeSpent Scheduled CourseId LessonIndex "
            + "Roll Activities CompleteLearningJourney",
    };

    /// <summary>
    /// Ids holds the path parts that "*" stands for, in order: in "classes/c1/History/l2", Ids[0]
    /// is "c1" and Ids[1] is "l2". ApiHost turns null into a "not found" reply.
    /// </summary>
    public static Reply? Answer(ServiceRequest request) => request.Pattern switch
    {
        "GET classroomuser" => Reply.Of(request.Account.Data[ServiceNames.Classroom]!["User"]),
        "GET school" => Reply.Of(request.Account.Data[ServiceNames.Classroom]!["School"]),
        "GET customlesson" => request.Page(request.List("CustomLessons")),
        "GET students/*" => GetPupil(request),
        "POST classes/*" => ChangeClass(request),
        "GET classes/*/Enrollment" => request.Page(InClass(request, "Enrollment").Select(static entry => entry["Student"]!)),
        "GET classes/*/History" => request.Page(TaughtLessons(request).Select(Summarise)),
        "GET classes/*/History/*" => Find(TaughtLessons(request), request.Ids[1]),
        "POST classes/*/History" => AddTaughtLesson(request),
        _ => null,
    };

    /// <summary>The entries of a list that belong to the class in the path.</summary>
    private static JToken[] InClass(ServiceRequest request, string list) =>
        [.. request.List(list).Where(entry => (string?)entry["ClassId"] == request.Ids[0])];

    private static IEnumerable<JToken> TaughtLessons(ServiceRequest request) =>
        InClass(request, "History").Select(static entry => entry["Lesson"]!);

    private static Reply Find(IEnumerable<JToken> list, string id) =>
        list.FirstOrDefault(entry => (string?)entry["Id"] == id) is { } found ? Reply.Of(found) : Reply.NotFound;

    /// <summary>
    /// Both members must match, so the same lesson started at another time counts as a new one.
    /// </summary>
    private static bool IsSame(JToken one, JToken other) =>
        JToken.DeepEquals(one["LessonId"], other["LessonId"]) && JToken.DeepEquals(one["StartedAt"], other["StartedAt"]);

    /// <summary>A copy of a taught lesson without the details that lists leave out.</summary>
    private static JToken Summarise(JToken lesson)
    {
        var entry = (JObject)lesson.DeepClone();
        entry.Remove("Roll");
        entry.Remove("Activities");
        entry.Remove("CompleteLearningJourney");
        return entry;
    }

    private static Reply GetPupil(ServiceRequest request)
    {
        var entry = request.List("Enrollment").FirstOrDefault(entry => (string?)entry["Student"]!["Id"] == request.Ids[0]);
        if (entry == null)
            return Reply.NotFound;
        // Copied so that the two members added below appear only in the reply, not in the account.
        var pupil = entry["Student"]!.DeepClone();
        pupil["UserName"] = "pupil-" + request.Ids[0][..4];
        // Only the exact text "True" yields a key, made of the last eight characters of the id;
        // ApiHost then adds it to the secrets. Otherwise the member is present but null.
        pupil["PassKey"] = request.Query["withPassKey"] == "True" ? "key-" + request.Ids[0][^8..] : null;
        return Reply.Of(pupil);
    }

    private static Reply ChangeClass(ServiceRequest request)
    {
        var classes = (JArray)request.Account.Data[ServiceNames.Classroom]!["School"]!["Classes"]!;
        // The id in the body must equal that in the path and belong to a known class, so this
        // request can neither add a class nor change its id.
        return (string?)request.Body!["Id"] == request.Ids[0] && classes.Any(known => (string?)known["Id"] == request.Ids[0])
            ? Reply.Of(SharedApi.Put(classes, request.Body, "Id"))
            : Reply.NotFound;
    }

    private static Reply AddTaughtLesson(ServiceRequest request)
    {
        var lesson = request.Body!;
        // The program sends a lesson again if it got no reply.
        if (TaughtLessons(request).FirstOrDefault(known => IsSame(known, lesson)) is { } stored)
            return Reply.Of(Summarise(stored));
        // Set before storing, so that they replace any id or teacher that was sent, and a repeated
        // request gets the first id back.
        lesson["Id"] = Guid.NewGuid().ToString();
        lesson["Teacher"] = request.Account.FullName;
        request.List("History").Add(new JObject { ["ClassId"] = request.Ids[0], ["Lesson"] = lesson });
        return Reply.Of(Summarise(lesson));
    }
}
