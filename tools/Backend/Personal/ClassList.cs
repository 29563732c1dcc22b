using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Reads the text file in which a teacher lists her classes: a name in square brackets, then one pupil on each line.</summary>
/// <remarks>The brackets may be missing around names such as "Class 2B", which no pupil has.</remarks>
public static partial class ClassList
{
    private const string Service = ServiceNames.Classroom;

    /// <summary>The class of all pupils who are listed above the first class.</summary>
    private const string UnnamedClass = "My class";

    /// <summary>The initial text of the file.</summary>
    public static string Sample
    {
        get
        {
            using var reader = new StreamReader(typeof(ClassList).Assembly.GetManifestResourceStream("SampleClasses")!);
            return reader.ReadToEnd();
        }
    }

    /// <summary>Replaces an account's classes and pupils by those of a file, or of the sample if there is no file. They stay if it can't be read.</summary>
    public static void ApplyFile(string file, Account teacher)
    {
        string text;
        try
        {
            text = Path.Exists(file) ? File.ReadAllText(file) : Sample;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.WriteLine($"The classes stay as they are, because {file} can't be read: {exception.Message}");
            return;
        }

        lock (teacher.Data)
            Apply(text, teacher);
    }

    /// <summary>Replaces an account's classes and pupils by those of the text.</summary>
    /// <remarks>
    /// A removed class gets its course and history back when it is listed again, even if its name then has other capital letters or spaces.
    /// </remarks>
    public static void Apply(string text, Account teacher)
    {
        var listed = (JArray)teacher.Data[Service]!["School"]!["Classes"]!;
        var everListed = teacher.List(Service, "EverListedClasses");
        foreach (var known in listed)
            SharedApi.Put(everListed, known.DeepClone(), "Id");
        listed.Clear();

        var enrollment = teacher.List(Service, "Enrollment");
        enrollment.Clear();
        foreach (var (name, pupils) in Parse(text))
        {
            var former = everListed.Where(known => IsSameClass((string)known["Name"]!, name)).MaxBy(known => (string?)known["Name"] == name);
            var current = former?.DeepClone() ?? NewClass(name);
            current["Name"] = name;
            listed.Add(current);
            var id = (string)current["Id"]!;
            foreach (var (index, pupil) in pupils.Index())
                enrollment.Add(NewPupil(id, pupil, namesakesBefore: pupils.Take(index).Count(other => other == pupil)));
        }
    }

    private static OrderedDictionary<string, List<string>> Parse(string text)
    {
        var classes = new OrderedDictionary<string, List<string>>();
        var current = UnnamedClass;
        foreach (var line in text.Split('\n').Select(static line => line.Trim()).Where(static line => line is not ("" or ['#', ..])))
        {
            var isHeading = line is ['[', .., ']'] || ClassName().IsMatch(line);
            if (isHeading)
            {
                var name = line.Trim('[', ']', ':', ' ') is { Length: > 0 } heading ? heading : UnnamedClass;
                current = classes.Keys.FirstOrDefault(other => IsSameClass(other, name)) ?? name;
            }

            classes.TryAdd(current, []);
            if (!isHeading)
                classes[current].Add(line);
        }

        return classes;
    }

    /// <summary>Whether two names differ only in capital letters and spaces.</summary>
    private static bool IsSameClass(string name, string other) =>
        string.Equals(name.Replace(" ", ""), other.Replace(" ", ""), StringComparison.OrdinalIgnoreCase);

    /// <summary>Matches "Class 2B", "Year 3", "2b" and the like, with or without a colon.</summary>
    [GeneratedRegex(@"^((class|year|grade|form|group|room)\s+(\d+\s*\p{L}?|\p{L})|\d+\s*\p{L})\s*:?$", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex ClassName();

    private static JObject NewClass(string name) => new()
    {
        ["Id"] = AccountTemplate.Id("class " + name),
        ["Name"] = name,
        // The program's AgeGroup.None and PreferedDurationGroup.Duration2.
        ["AgeGroup"] = 0,
        ["Duration"] = 1,
        ["ClassDays"] = new JArray(1, 2, 3, 4, 5),
        ["CourseId"] = null,
        ["NextScheduledLesson"] = null,
    };

    private static JObject NewPupil(string classId, string name, int namesakesBefore) => new()
    {
        ["ClassId"] = classId,
        ["Student"] = new JObject
        {
            ["Id"] = AccountTemplate.Id($"{classId} {name} {namesakesBefore}"),
            ["Name"] = name,
            ["EnglishName"] = name,
            ["Avatar"] = null,
        },
    };
}
