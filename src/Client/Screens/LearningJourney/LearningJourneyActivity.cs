using System.Collections.Generic;
using Client.CurriculumJsonConverters;
using Client.Learning;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Velmont.Curriculum.Data.Objects;

namespace Client.Screens.LearningJourney;

/// <summary>A saved activity of a learning journey: its type, and either its words or its data source.</summary>
public sealed class LearningJourneyActivity
{
    public LearningJourneyActivity()
    {
    }

    public LearningJourneyActivity(EngineActivityType activityType) => ActivityType = activityType;

    public LearningJourneyActivity(EngineActivityType activityType, List<CurriculumWord?> words, TrackedLearningCategory learningCategory)
        : this(activityType)
    {
        Words = words;
        LearningCategory = learningCategory;
    }

    public LearningJourneyActivity(EngineActivityType activityType, CurriculumObject curriculumObject) : this(activityType) =>
        CurriculumObject = curriculumObject;

    [JsonConverter(typeof(StringEnumConverter))]
    public EngineActivityType ActivityType { get; set; }

    [JsonConverter(typeof(StringEnumConverter))]
    public TrackedLearningCategory LearningCategory { get; set; }

    /// <summary>The words of the activity. A word that is no longer in the curriculum is loaded as null.</summary>
    [JsonProperty(ItemConverterType = typeof(CurriculumWordToGuidJSONConverter))]
    public List<CurriculumWord?>? Words { get; set; }

    [JsonConverter(typeof(CurriclumObjectToIdJsonConverter))]
    public CurriculumObject? CurriculumObject { get; set; }

    public bool IsComplete { get; set; }

    public override string ToString() =>
        $"ActivityType: {ActivityType}\nWords count: {Words?.Count ?? 0}\nLearningCategory: {LearningCategory}\nIsComplete: {IsComplete}\n";
}
