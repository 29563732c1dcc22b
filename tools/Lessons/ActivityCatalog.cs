using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Reads all activities that lesson plans can name.</summary>
internal sealed class ActivityCatalog
{
    /// <summary>The folder of the activities' illustrations, in which the learning journey also looks for the pictures of games.</summary>
    private const string Pictures = "Screens/TeacherPlatform/Lessons/Images/Default/";

    /// <summary>The activities that the program finds by a fixed id, in the order of the table's ids.</summary>
    private static readonly string[] FixedActivities = ["Roll call", "Hello", "Bye bye", "Language check", "Phonics revision"];

    /// <summary>The placeholder for the unit's question in instructions.</summary>
    private const string QuestionPlaceholder = "{question}";

    private const string AnswerPlaceholder = "{answer}";

    /// <summary>The question for activities that belong to no unit.</summary>
    private static readonly AskedQuestion DefaultQuestion = new(EnglishText.Read("What's this?"), EnglishText.Read("It's a cat."));

    private readonly ContentContext _context;
    private readonly CurriculumTable _table;
    private readonly DocumentCatalog _documents;
    private readonly IconBuilder _icons;
    private readonly TextCatalog _texts;
    private readonly Dictionary<string, Activity> _byName = new(StringComparer.Ordinal);

    public ActivityCatalog(ContentContext context, CurriculumTable table, DocumentCatalog documents, IconBuilder icons, TextCatalog texts)
    {
        _context = context;
        _table = table;
        _documents = documents;
        _icons = icons;
        _texts = texts;
        foreach (var sheet in context.List(LessonBuilder.Folder + "activities").SelectMany(file => context.ReadSheet(file).Inside))
        {
            if (!_byName.TryAdd(sheet.Name, Read(sheet)))
                context.Problem(sheet.File, sheet.Line, sheet.Name, "there are two activities of that name");
        }
    }

    /// <summary>The activity of that name. If there is none, reports the line that names it and returns null.</summary>
    public Activity? Find(string name, SheetEntry line)
    {
        if (_byName.TryGetValue(name, out var activity))
            return activity;
        var near = LevenshteinDistance.GetClosestMatch(name, _byName.Keys);
        _context.Problem(line.File, line.Line, name, $"there is no such activity. Did you mean \"{near}\"?");
        return null;
    }

    /// <summary>The name from which an activity's id is derived.</summary>
    /// <remarks>Saved lessons refer to the id, so a renamed activity keeps its first name as its "key".</remarks>
    public static string KeyOf(SheetEntry sheet) => sheet["key"] is { Length: > 0 } key ? key : sheet.Name;

    /// <summary>The activity with a unit's question and answer in its instructions, if they have placeholders.</summary>
    public DocumentLink<ActivityDocument> WithQuestion(Activity activity, AskedQuestion asked, string unit) =>
        activity.Sheet.All("do").Any(static line =>
            line.Contains(QuestionPlaceholder, StringComparison.Ordinal) || line.Contains(AnswerPlaceholder, StringComparison.Ordinal))
            ? AddDocument($"{KeyOf(activity.Sheet)}/{unit}", activity.Sheet, activity.Data, asked)
            : activity.Link;

    /// <summary>The activity with another icon than that of its game.</summary>
    public DocumentLink<ActivityDocument> WithIcon(Activity activity, DocumentLink<IconDocument> icon) =>
        AddDocument($"{KeyOf(activity.Sheet)}/{icon.ID}", activity.Sheet, activity.Data, DefaultQuestion, icon);

    private Activity Read(SheetEntry sheet)
    {
        var game = GameOf(sheet);
        if (game == null && sheet["plays"].Length > 0)
            _context.Problem(sheet.File, sheet.Find("plays")!.Line, "plays", $"there is no game \"{sheet["plays"]}\"");
        var data = sheet["gets"] == "words" ? ActivityDataSourceType.WordList : DataOf(game);
        var ids = _table.FixedDocuments.Where(static document => document.Kind == "Activity").Select(static document => document.DocumentId);
        var id = FixedActivities.Zip(ids).FirstOrDefault(known => known.First == sheet.Name).Second;
        var link = AddDocument(KeyOf(sheet), sheet, data, DefaultQuestion, id: id);
        return new Activity(sheet, game?.CodeSafeName ?? "", data, sheet.List("needs"), link);
    }

    private CurriculumTable.ActivityRow? GameOf(SheetEntry sheet) =>
        _table.ActivityKinds.FirstOrDefault(kind => kind.CodeSafeName == sheet["plays"] && sheet["plays"].Length > 0);

    /// <param name="icon">Null for the activity's own icon.</param>
    /// <param name="id">The document's id if it is fixed, or null.</param>
    private DocumentLink<ActivityDocument> AddDocument(
        string key, SheetEntry sheet, ActivityDataSourceType? data, AskedQuestion asked, DocumentLink<IconDocument>? icon = null, string? id = null)
    {
        var game = GameOf(sheet);
        return _documents.Add(key, () => new ActivityDocument
        {
            Name = sheet.Name,
            IsDigitalActivity = game != null,
            RequiredDataSource = data,
            CodeSafeActivityName = game?.CodeSafeName,
            DisplayName = _texts[sheet.Name],
            Aim = _texts[sheet["aim"]],
            Instructions = _texts.In(language => string.Join('\n', sheet.Entries("do").Select(line => Instruction(line, asked, language)))),
            // The program expects each material in a line of its own.
            Materials = _texts.In(language => string.Join('\n', sheet.List("needs").Select(need => MaterialIn(language, need)))),
            LessonImage = _icons.AddFile(Pictures + (game?.CodeSafeName ?? AssetHelper.SanitizeMemberName(sheet.Name)), sheet),
            Icon = icon ?? _icons.AddFor(sheet),
        }, id);
    }

    /// <summary>A material as teachers read it. Names such as "@Flashcards" stand for the cards of the lesson.</summary>
    private string MaterialIn(Language language, string need) => need[0] == '@' ? need : _texts.Find(language, need);

    private string Instruction(SheetEntry line, AskedQuestion asked, Language language)
    {
        var withQuestion = Fill(line, _texts.Find(language, line.Text), QuestionPlaceholder, TextCatalog.Form(asked.Question, language));
        return Fill(line, withQuestion, AnswerPlaceholder, TextCatalog.Form(asked.Answers, language));
    }

    /// <summary>Puts sentences in place of a placeholder, each between the quotation marks that enclose it.</summary>
    /// <param name="line">The entry with the instruction, for error messages.</param>
    /// <param name="text">The instruction in the language that is being written.</param>
    private static string Fill(SheetEntry line, string text, string placeholder, string sentences)
    {
        var start = text.IndexOf(placeholder, StringComparison.Ordinal);
        if (start < 0)
            return text;
        var end = start + placeholder.Length;
        if (start == 0 || end == text.Length)
            throw line.Fault($"{placeholder} needs quotation marks in \"{text}\"");
        var separator = text[end] + AskedQuestion.Separator + text[start - 1];
        return text[..start] + sentences.Replace(AskedQuestion.Separator, separator, StringComparison.Ordinal) + text[end..];
    }

    private ActivityDataSourceType? DataOf(CurriculumTable.ActivityRow? game) => game?.CodeSafeName switch
    {
        null => null,
        // These two have their own kind of data, which differs from what the table says about the game.
        "LanguageCheck" => ActivityDataSourceType.LanguageCheck,
        "ByeByeSong" => ActivityDataSourceType.ByeByeSong,
        _ => _table.DataSourceKinds.FirstOrDefault(kind => kind.ActivityData == game.ActivityData) is { } kind
            ? Enum.Parse<ActivityDataSourceType>(kind.Name)
            : null,
    };
}
