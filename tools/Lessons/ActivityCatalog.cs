using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>The activities that lessons can name.</summary>
internal sealed class ActivityCatalog
{
    /// <summary>The learning journey looks for the pictures of games here, too.</summary>
    private const string Pictures = "Screens/TeacherPlatform/Lessons/Images/Default/";

    /// <summary>The activities that the program knows by id, in the order of the table.</summary>
    private static readonly string[] FixedActivities = ["Roll call", "Hello", "Bye bye", "Language check", "Phonics revision"];

    private readonly ContentContext _context;
    private readonly CurriculumTable _table;
    private readonly Dictionary<string, Activity> _byName = new(StringComparer.Ordinal);

    public ActivityCatalog(ContentContext context, CurriculumTable table, DocumentCatalog documents, IconBuilder icons, TextCatalog texts)
    {
        _context = context;
        _table = table;
        foreach (var sheet in context.List(LessonBuilder.Folder + "activities").SelectMany(file => SheetEntry.Read(context, file).Inside))
        {
            if (!_byName.TryAdd(sheet.Name, Read(sheet, documents, icons, texts)))
                context.Problem(sheet.File, sheet.Line, sheet.Name, "there are two activities of that name");
        }
    }

    public IEnumerable<Activity> All => _byName.Values;

    /// <summary>The activity of that name; without one, the line that asks for it hears of it.</summary>
    public Activity? Find(string name, SheetEntry line)
    {
        if (_byName.TryGetValue(name, out var activity))
            return activity;
        var near = _byName.Keys.MinBy(known => LevenshteinDistance.Compute(known, name));
        _context.Problem(line.File, line.Line, name, $"there is no such activity. Did you mean \"{near}\"?");
        return null;
    }

    /// <summary>The name from which the id of an activity follows: its first one, because saved lessons refer to the id.</summary>
    public static string KeyOf(SheetEntry sheet) => sheet["key"] is { Length: > 0 } key ? key : sheet.Name;

    private Activity Read(SheetEntry sheet, DocumentCatalog documents, IconBuilder icons, TextCatalog texts)
    {
        var game = _table.ActivityKinds.FirstOrDefault(kind => kind.CodeSafeName == sheet["plays"] && sheet["plays"].Length > 0);
        if (game == null && sheet["plays"].Length > 0)
            _context.Problem(sheet.File, sheet.Find("plays")!.Line, "plays", $"there is no game \"{sheet["plays"]}\"");
        var data = DataOf(game);
        var needs = sheet.List("needs");
        var ids = _table.FixedDocuments.Where(static document => document.Kind == "Activity").Select(static document => document.DocumentId);
        var link = documents.Add(KeyOf(sheet), () => new ActivityDocument
        {
            Name = sheet.Name,
            IsDigitalActivity = game != null,
            RequiredDataSource = data,
            CodeSafeActivityName = game?.CodeSafeName,
            DisplayName = texts[sheet.Name],
            Aim = texts[sheet["aim"]],
            Instructions = texts.Lines([.. sheet.All("do")]),
            // One a line: cards are looked for as a whole entry.
            Materials = texts.Lines(needs),
            LessonImage = icons.AddFile(Pictures + (game?.CodeSafeName ?? AssetHelper.SanitizeMemberName(sheet.Name)), sheet),
            Icon = icons.Add(sheet["icon"], sheet),
        }, FixedActivities.Zip(ids).FirstOrDefault(known => known.First == sheet.Name).Second);
        return new Activity(sheet, game?.CodeSafeName ?? "", data, needs, link);
    }

    private ActivityDataSourceType? DataOf(CurriculumTable.ActivityRow? game) => game?.CodeSafeName switch
    {
        null => null,
        // These two have data of their own, whatever the game says that it expects.
        "LanguageCheck" => ActivityDataSourceType.LanguageCheck,
        "ByeByeSong" => ActivityDataSourceType.ByeByeSong,
        _ => _table.DataSourceKinds.FirstOrDefault(kind => kind.ActivityData == game.ActivityData) is { } kind
            ? Enum.Parse<ActivityDataSourceType>(kind.Name)
            : null,
    };
}
