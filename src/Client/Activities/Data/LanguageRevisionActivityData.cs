/*
 * Turns a language revision document into a question and a list of responses, or wraps input data
 * that already exists. The document constructor starts from empty input data and fills it in,
 * resolving sentence and word links at once, so later reads need no document.
 */
using System;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Activities;

/// <summary>The question and the answers of a language revision.</summary>
public sealed class LanguageRevisionActivityData : ActivityData
{
    public LanguageRevisionActivityData(LanguageRevisionInputData data) => LanguageRevisionData = data;

    /// <summary>Reads a curriculum document. The narrator asks the question; the document names the speaker of the answers.</summary>
    public LanguageRevisionActivityData(LanguageRevisionDataSourceDocument document)
        : this(new LanguageRevisionInputData())
    {
        // Without a valid link the question stays null, which differs from a question with empty
        // text.
        if (document.Question?.IsValid() == true)
            LanguageRevisionData.Question = new SentenceInputData { Text = TextOf(document.Question), Speaker = Speaker.Narrator };
        // Compares enum names without regard to case: "otter" gives Speaker.Otter, while null or
        // an unknown name gives the narrator. The result applies to all responses.
        var speaker = Enum.GetValues<Speaker>()
            .FirstOrDefault(each => string.Equals($"{each}", document.Speaker, StringComparison.OrdinalIgnoreCase), Speaker.Narrator);
        LanguageRevisionData.Responses =
        [
            .. (document.Responses ?? []).Select(response => new SentenceInputData
            {
                Text = TextOf(response.Response),
                Speaker = speaker,
                InputResponses = [.. (response.ResponseInputWords ?? []).Select(static link => link?.GetObject<CurriculumWord>())],
            }),
        ];
    }

    public LanguageRevisionInputData LanguageRevisionData { get; }

    /// <summary>
    /// A missing or invalid link, or a sentence without text, gives an empty text, so callers never
    /// get null.
    /// </summary>
    private static TeachingTranslatable<string> TextOf(DocumentLink<SentenceDocument>? link) =>
        (link?.IsValid() == true ? link.Get()?.SentenceText : null) ?? new TeachingTranslatable<string>("");
}
