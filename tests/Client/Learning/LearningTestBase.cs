using System.Collections.Generic;
using System.Linq;
using GameWorld.Learning.Core;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.Shared.Learning;

namespace Tests.Learning;

/// <summary>Base of tests of the learning model. Their curriculum has 26 words, which are the letters from "a" to "z".</summary>
public abstract class LearningTestBase : FlowTestBase
{
    protected const LearningCategory Reading = LearningCategory.ReadUnderstandWord;
    protected const LearningCategory Listening = LearningCategory.ListenUnderstandWord;

    private readonly DocumentLinkCollection _curriculum = new("letters");

    protected LearningTestBase()
    {
        for (var letter = 'a'; letter <= 'z'; letter++)
            _curriculum.Register(new CurriculumWord { ID = $"{letter}", Text = $"{letter}" });
    }

    protected AdaptiveLearningMemoryStore Store { get; } = new();

    /// <summary>Writes elements as their word and the number of their category, such as "a0 b1".</summary>
    protected static string Names(IEnumerable<LearningElement> elements) => string.Join(' ', elements.Select(static element => element.Key.Replace(":", "")));

    protected static List<DocumentID> Ids(string words) => [.. words.Select(static word => (DocumentID)$"{word}")];

    protected List<CurriculumWord?> Words(string words) => Ids(words).ConvertAll(_curriculum.Get<CurriculumWord>);

    /// <summary>Stores right answers to each of these words.</summary>
    protected void StoreAnswers(string words, int reading = 3, int listening = 3)
    {
        foreach (var word in words)
        {
            Store.GetAll().Add(new LearningElementRawData { ID = $"{word}", LearningCategory = Reading, Points = reading });
            Store.GetAll().Add(new LearningElementRawData { ID = $"{word}", LearningCategory = Listening, Points = listening });
        }
    }

    protected AdaptiveLearning Load() => AdaptiveLearning.Initialise(_curriculum, Store);
}
