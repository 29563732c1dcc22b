using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Client.Activities;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Localisation;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Utility;

namespace Client.TeacherPlatform;

/// <summary>An activity as the teacher sees it. Each lesson and library category has its own copy, with its own activity data.</summary>
public sealed class ClassroomActivity : CurriculumObject, ISearchable
{
    private const string IgnoredInNames = ".,?!'/ -&()";

    public ClassroomActivity()
    {
    }

    /// <param name="customDescription">Overrides the activity's description, unless the data provides one.</param>
    public ClassroomActivity(ClassroomActivity activity, ActivityData? activityData, string? customDescription)
    {
        ActivityData = activityData;
        ID = activity.ID;
        Name = activity.Name;
        CodeSafeName = activity.CodeSafeName;
        Duration = activity.Duration;
        Materials = activity.Materials;
        Variations = activity.Variations;
        Tips = activity.Tips;
        SuitableFor = activity.SuitableFor;
        Instructions = activity.Instructions;
        Procedure = activity.Procedure;
        RequiredDataSource = activity.RequiredDataSource;
        IsDigitalActivity = activity.IsDigitalActivity;
        EngineActivityType = activity.EngineActivityType;
        CurriculumIcon = activity.CurriculumIcon;
        LessonImage = activity.LessonImage;
        DescriptionDefault = string.IsNullOrEmpty(activityData?.Description)
            ? customDescription ?? activity.DescriptionDefault
            : activityData.Description;
    }

    /// <summary>The data to play with. Null for the master activity, and for copies that the library only describes.</summary>
    public ActivityData? ActivityData { get; set; }

    /// <summary>Always zero, because activity documents have no duration.</summary>
    public TimeSpan Duration { get; set; }

    /// <summary>Always null, because activity documents have no such text.</summary>
    public string? Procedure { get; set; }

    /// <summary>Always null, because activity documents have no such text.</summary>
    public string? SuitableFor { get; set; }

    /// <summary>Always null, because activity documents have no such text.</summary>
    public string? Tips { get; set; }

    /// <summary>Always null, because activity documents have no such text.</summary>
    public string? Variations { get; set; }

    public string? CodeSafeName { get; set; } = "";

    public CurriculumIcon? CurriculumIcon { get; set; }

    /// <summary>The large illustration. The lesson player shows it during an activity that the teacher leads, and while a digital one loads.</summary>
    public CurriculumIcon? LessonImage { get; set; }

    public string? DescriptionDefault { get; set; }

    /// <summary>The name in the language of the interface; null for copies.</summary>
    public string? DisplayName { get; set; }

    public string? Instructions { get; set; }

    /// <summary>Whether it is played on the screen.</summary>
    public bool IsDigitalActivity { get; set; }

    public List<string>? Materials { get; set; }

    public ActivityDataSourceType? RequiredDataSource { get; set; }

    public EngineActivityType EngineActivityType { get; set; }

    public bool RequiresDataSource => RequiredDataSource != null;

    public string? Key => GetFormattedTitle();

    public List<string?> SupplementaryTerms => [Variations, Procedure, Instructions];

    public void Initialize(ActivityDocument document)
    {
        if (CurriculumToEngineActivityData.CurrriculumCodeSafeActivityNameToEngineActivity.TryGetValue(document.CodeSafeActivityName ?? "", out var kind))
            EngineActivityType = kind;
        ID = document.ID;
        Name = document.Name;
        CodeSafeName = document.CodeSafeActivityName;
        IsDigitalActivity = document.IsDigitalActivity;
        RequiredDataSource = document.RequiredDataSource;
        DisplayName = document.DisplayName.Current();
        DescriptionDefault = document.Aim.Current();
        Instructions = document.Instructions.Current();
        CurriculumIcon = CurriculumIcon.From(document.Icon);
        LessonImage = CurriculumIcon.From(document.LessonImage);
        Materials = document.Materials?.Current()?.Split('\n', ',').ToList() ?? [];
    }

    public string? GetFormattedTitle() =>
        string.IsNullOrEmpty(ActivityData?.DisplayName) ? Name : $"{Name} - {ActivityData.DisplayName}";

    public CurriculumIcon? GetIcon() => ActivityData?.IconOverride ?? CurriculumIcon;

    public string? GetDescription() => DescriptionDefault;

    /// <summary>Returns the materials and the teaching notes, each with a heading, but not the aim.</summary>
    public string GetFormattedDescription()
    {
        var text = new StringBuilder();
        AddPart(text, "SuitableFor", SuitableFor);
        if (Materials is [{ Length: > 0 }, ..])
        {
            AddHeading(text, "Materials");
            foreach (var material in Materials)
                text.Append(material.Trim().UppercaseFirst().Replace("@", "", StringComparison.Ordinal)).Append('\n');
        }

        AddPart(text, "Instructions", Instructions);
        AddPart(text, "Procedure", Procedure);
        AddPart(text, "Tips", Tips);
        return text.ToString();
    }

    /// <summary>Returns the aim, followed by the teaching notes, which have headings.</summary>
    public string GetFormattedInstructions()
    {
        var text = new StringBuilder(GetDescription());
        AddPart(text, "SuitableFor", SuitableFor);
        AddPart(text, "Instructions", Instructions);
        AddPart(text, "Procedure", Procedure);
        AddPart(text, "Variations", Variations);
        return text.ToString();
    }

    public string GetActivityDataDisplayName() => ActivityData?.DisplayName ?? "";

    /// <summary>Whether the activity has the right data: a digital activity requires exactly its own data type.</summary>
    public bool IsValid()
    {
        if (ActivityData == null)
            return false;
        if (!IsDigitalActivity)
            return true;
        return ActivityConfigurations.GetInstance().TryGet(EngineActivityType, out var configuration)
            && configuration.ActivityDataType == ActivityData.GetType();
    }

    /// <summary>Not used at present.</summary>
    public bool HasMaterials() => Materials is { Count: > 0 };

    /// <summary>Returns the name as a code identifier. Not used at present.</summary>
    public string GetSafeName()
    {
        var name = string.Concat((Name ?? "").Where(static letter => !IgnoredInNames.Contains(letter)));
        return name.Length > 0 && char.IsDigit(name[0]) ? "N" + name : name;
    }

    /// <summary>A routine that starts the activity, and does not wait for it.</summary>
    public IEnumerator Run()
    {
        var configuration = ActivityConfigurations.GetInstance().Get(EngineActivityType);
        var options = new ActivitySequenceConfiguration { GrowthMindsetSequenceEnabled = false };
        var variation = configuration.CreateActivityVariationExecutor();
        if (variation != null)
            yield return variation.Initialise();
        new ActivitySequence(configuration, ActivityData, variation, activitySequenceConfig: options).StartWhenReady();
    }

    public override string? ToString() => Name;

    private static void AddPart(StringBuilder text, string heading, string? part)
    {
        if (string.IsNullOrEmpty(part))
            return;
        AddHeading(text, heading);
        text.Append(part.UppercaseFirst());
    }

    private static void AddHeading(StringBuilder text, string heading)
    {
        heading = LocalisationManager.GetLocalisation("DIYLessons/InfoPopup/" + heading);
        text.Append("\n\n").Append(LocalisationManager.Language.GetFontStyle() == FontStyle.Bold ? $"<b>{heading}</b>" : heading).Append('\n');
    }
}
