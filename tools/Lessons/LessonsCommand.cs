/*
 * Builds the curriculum alone into a pack of its own, loads that pack in an engine host and prints
 * from it. Run checks the argument and stops with 1 if it is wrong or the build fails; otherwise
 * Print opens the host, loads the English texts and chooses between one course and the list of
 * unused documents. A course is printed by the Describe overloads, which go from course to level
 * to lesson and return lines of text.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Activities;
using Client.Classroom.Curriculum;
using Client.CurriculumObjects;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Levels;
using GameEngine;
using Tech.General;
using Tech.Localisation;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Curriculum.Data.Utility;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Prints the lessons of a course as teachers see them, using the program's own reader and scheduler.</summary>
public sealed class LessonsCommand : ToolCommand
{
    public override string Name => "lessons";

    public override string Summary =>
        "COURSE: prints the lessons of a course; --unused: prints the documents that no lesson and no library shelf uses";

    public override int Run(string[] arguments)
    {
        var known = CurriculumStep.ReadTable(ContentContext.OfProject).Courses;
        // Stays null unless there is exactly one argument and it names a known course. Null
        // together with "--unused" is valid and selects the unused documents further on; null with
        // anything else, such as no argument or two, prints the known names.
        var wanted = known.FirstOrDefault(course => arguments is [var name] && name == course.Name)?.DocumentId;
        if (wanted == null && arguments is not ["--unused"])
        {
            Console.Error.WriteLine($"The courses are {string.Join(", ", known.Select(static course => course.Name))}.");
            return 1;
        }

        // The same options serve the build and Print, which finds the new pack through their
        // PackFile.
        var build = Options();
        if (!Build(build))
            return 1;
        Print(build, wanted);
        return 0;
    }

    /// <param name="course">The id of the course whose lessons are printed; null for the unused documents.</param>
    private static void Print(ContentOptions build, string? course)
    {
        using var host = new EngineHost(new EngineOptions
        {
            // Stories take their titles from the program's texts, which only the complete content has.
            Packs = File.Exists(BuiltContent.Pack) ? [BuiltContent.Pack, build.PackFile] : [build.PackFile],
        });
        Log.OnErrorMessage += Console.Error.WriteLine;
        // Without the English texts nothing is loaded here, and printing still goes on.
        if (ContentPack.Load<TextAsset>("Localisation/" + Language.English.GetLanguageCode()) is { } texts)
            LocalisationManager.Load(texts.Text);
        if (course == null)
            PrintUnused();
        else
            PrintCourse(course);
    }

    /// <summary>The options for a content build that only makes the lessons.</summary>
    private static ContentOptions Options() =>
        new() { Sources = "content", Output = "build/lessons", Store = BuiltContent.Folder + "/store", Steps = [new CurriculumStep(), new SchoolYearCheck()] };

    private static bool Build(ContentOptions options)
    {
        // Problems are printed even when the build is good; only IsGood decides whether the
        // command continues.
        var report = ContentBuild.Run(options);
        foreach (var problem in report.Problems)
            Console.Error.WriteLine(problem);
        return report.IsGood;
    }

    private static void PrintCourse(string id)
    {
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);
        CollectionManager.InitializeNonAsync(Collection.Classroom);
        // Single throws unless exactly one loaded course has this id.
        foreach (var line in Describe(CollectionManager.CourseCollection.Single(course => course.ID.ToString() == id)))
            Console.WriteLine(line);
    }

    /// <summary>Prints all unused documents. What only the world uses is expected among them, such as its levels and some of its words.</summary>
    private static void PrintUnused()
    {
        var documents = new DocumentLinkCollection("documents");
        // The reader registers what it reads in the collection, so all the curriculum files must
        // be read before the chart of used documents is made from it.
        var reader = new DocumentSerializer(new DocumentLinkContext { DocumentCollection = documents, AutoRegisterDocuments = true });
        foreach (var key in CollectionManager.CurriculaJsonMap.Values)
            reader.ReadCollection(ContentPack.Load<TextAsset>("Curriculum/" + key)!.Text);
        var used = new DependencyChart(documents, new Finder());
        foreach (var kind in documents.Where(document => !used.Contains(document)).GroupBy(CurriculumDocumentLoader.GetTypeDirectory))
            Console.WriteLine($"{kind.Key}: {string.Join(", ", kind.Select(static document => document.Name))}");
    }

    private static IEnumerable<string> Describe(CurriculumCourse course)
    {
        // Lessons within a level are of another type than these curriculum objects, so their aims
        // are matched by id. A duplicate id throws here, and a lesson whose id is missing throws
        // when its aim is looked up.
        var aims = CollectionManager.CurriculumObjects
            .OfType<CurriculumLesson>()
            .ToDictionary(static lesson => lesson.ID.ToString()!, static lesson => lesson.LessonObjective);
        return course.Levels.SelectMany(level => Describe(level, "#", aims));
    }

    /// <summary>
    /// The mark grows by one "#" with each step down: a top level has "#", a level inside it "##"
    /// and a lesson in that one "###". Levels below come before the level's own lessons, and a
    /// missing summary leaves an empty line.
    /// </summary>
    private static IEnumerable<string> Describe(Level level, string mark, Dictionary<string, string?> aims) =>
    [
        $"{mark} {level.DisplayName}", "", level.BookGuideSummary ?? "", "",
        .. level.CurriculumSubLevels.SelectMany(below => Describe(below, mark + "#", aims)),
        .. level.Lessons.SelectMany(lesson => Describe(lesson, mark + "#", aims[lesson.GetId()])),
    ];

    private static IEnumerable<string> Describe(ClassroomLesson lesson, string mark, string? aim)
    {
        yield return $"{mark} {lesson.FullDisplayName}";
        yield return "";
        yield return $"Aim: {aim}";
        // Each line after the first becomes a question: "cat\nWhat is it?" prints "Words: cat" and
        // then "Question: What is it?".
        yield return $"Words: {lesson.LanguageFocus?.Replace("\n", "\nQuestion: ", StringComparison.Ordinal)}";
        foreach (var material in lesson.GetMaterialList())
            yield return $"Bring: {material}";
        yield return "";
        foreach (var (index, activity) in lesson.DigitalActivities.Index())
        {
            var medium = activity.IsDigitalActivity ? " (on the screen)" : "";
            yield return $"{index + 1}. {activity.GetFormattedTitle()}{medium}: {activity.GetDescription()}";
            // The instructions hold one step in each line, so "Sit down\nSing" gives two bullets.
            foreach (var step in activity.Instructions!.Split('\n'))
                yield return $"   - {step}";
            // Only the data of a language check holds sentences; other activities end with their
            // steps.
            if (activity.ActivityData is not LanguageCheckActivityData check)
                continue;
            // A question shares its line with its possible answers, which are separated by
            // slashes.
            foreach (var question in check.Questions)
                yield return $"   Sentence: {Pattern(question!.QuestionStructure)} {string.Join(" / ", question.AnswerStructures.Select(Pattern))}";
            foreach (var statement in check.Structures)
                yield return $"   Sentence: {Pattern(statement)}";
        }

        yield return "";
    }

    /// <summary>A sentence with "_" for the word, as it stands in the file of its unit.</summary>
    private static string Pattern(CurriculumStructure? structure) => structure!.CreateSentence().Replace("[input]", "_", StringComparison.Ordinal);
}
