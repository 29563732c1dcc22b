/*
 * Turns the courses of curriculum.json into a static class with one document id field for each
 * course and two properties that list some of those fields. Generate reads the table first and
 * then hands the writing to CodeOutput, which leaves the class out while the DocumentID type is
 * missing. Names builds both lists from the course names, so they refer to the fields and do not
 * repeat the ids.
 */
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>Generates the ids of the courses that come with the program.</summary>
public sealed class CoursesGenerator : CodeGenerator
{
    public override string Name => "courses";

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        const string Type = "Client.TeacherPlatform.CourseData.StaticCourseData";
        const string Id = "Velmont.Curriculum.Data.Documents.DocumentID";
        var courses = sources.Table<CourseTable>("curriculum.json").Courses;
        output.Write("Client/Learning/Courses", Type, [Id], writer =>
        {
            writer.WriteLine("using System.Collections.Generic;");
            writer.WriteLine($"using {CodeText.Namespace(Id)};");
            writer.WriteLine();
            writer.WriteLine($"namespace {CodeText.Namespace(Type)};");
            writer.WriteLine();
            writer.WriteLine("/// <summary>The courses that come with the program.</summary>");
            writer.WriteLine($"public static class {CodeText.ShortName(Type)}");
            writer.WriteOpeningBrace();
            // The literal is assigned directly, so DocumentID has to convert implicitly from
            // string.
            foreach (var course in courses)
                writer.WriteLine($"public static readonly DocumentID {course.Name} = {CodeText.Literal(course.DocumentId)};");
            writer.WriteLine();
            writer.WriteLine("/// <summary>The courses that a teacher without an account can use.</summary>");
            writer.WriteLine($"public static IEnumerable<DocumentID> OfflineCourses => [{Names(courses.Where(static course => course.Offline))}];");
            writer.WriteLine();
            // A row without a Schedulable value is read as false, so its course is listed here as
            // excluded.
            var excluded = Names(courses.Where(static course => !course.Schedulable));
            writer.WriteLine($"public static IEnumerable<DocumentID> CoursesToExcludeFromScheduler => [{excluded}];");
            writer.WriteClosingBrace();
        });
    }

    private static string Names(IEnumerable<Course> courses) => string.Join(", ", courses.Select(static course => course.Name));

    private sealed record CourseTable(IReadOnlyList<Course> Courses);

    private sealed record Course(string Name, string DocumentId, bool Offline, bool Schedulable);
}
