using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Activities;

/// <summary>The storybook of a curriculum topic.</summary>
public sealed class TopicStorybookActivityData : ActivityData
{
    private readonly TeachingTranslatable<string>? _displayNames;
    private readonly Translatable<string>? _descriptions;
    private readonly bool _followsCulture;

    /// <summary>Reads a document. The display name and description follow changes of the teaching culture and the language.</summary>
    public TopicStorybookActivityData(TopicStorybookActivityDataDocument document)
        : this(document.ID.ToString(), document.BookID, document.DisplayName, document.Description) => _followsCulture = true;

    /// <summary>Reads a curriculum object. The display name and description are translated once and then stay the same.</summary>
    public TopicStorybookActivityData(CurriculumTopicStorybook book)
        : this(book.Id, book.BookId, book.DisplayName, book.Description) => SetLocalisedDisplayValues();

    public TopicStorybookActivityData(WrenfoldTopic topic) => BookID = GetTopicStorybookID(topic);

    private TopicStorybookActivityData(string? source, string? bookId, TeachingTranslatable<string>? names, Translatable<string>? descriptions)
    {
        SourceCurriculumDocumentId = source;
        BookID = bookId;
        _displayNames = names;
        _descriptions = descriptions;
    }

    public string? BookID { get; }

    public override string? DisplayName => _followsCulture ? CurrentName : base.DisplayName;

    public override string? Description => _followsCulture ? CurrentDescription : base.Description;

    private string? CurrentName => _displayNames?.Current();

    private string? CurrentDescription => _descriptions?.Current();

    /// <summary>Returns the ID of a topic's storybook, which in most cases is the name of the topic.</summary>
    public static string GetTopicStorybookID(WrenfoldTopic topic) => topic switch
    {
        WrenfoldTopic.Numbers1To6 => "HowMany",
        WrenfoldTopic.Numbers7To12 => "Numbers7_12",
        WrenfoldTopic.Animals2 => "WhatIsIt",
        WrenfoldTopic.Things1 => "CommonObjects1",
        WrenfoldTopic.IntroToColours => "WhatColourIsIt",
        WrenfoldTopic.IntroToPlurals => "Plurals",
        WrenfoldTopic.PeopleAndOtherBeings => "PeopleAndBeings",
        WrenfoldTopic.Instructions1 => "Instructions",
        WrenfoldTopic.IntroToYesNoQuestions => "YesAndNo",
        WrenfoldTopic.ColouredThings => "ColouredObjects",
        WrenfoldTopic.RoomsInAHouse => "HomePlaces",
        WrenfoldTopic.IntroToPossessiveAdjectives => "PossessiveAdjectives",
        WrenfoldTopic.Things2 => "CanYouSee",
        _ => topic.ToString(),
    };

    /// <summary>Translates the display name and description of a curriculum object into the present culture and language.</summary>
    public void SetLocalisedDisplayValues()
    {
        DisplayName = CurrentName;
        Description = CurrentDescription;
    }
}
