/*
 * Checks the words that a fireworks sentence offers and the text it shows, on one small sentence
 * with a single gap.
 */
using System.Linq;
using Client.Activities.Firework;
using Client.CurriculumObjects;
using Tests.Support;
using Xunit;

namespace Tests.Fireworks;

public sealed class FireworksSentenceInstanceTests : FlowTestBase
{
    [Fact]
    public void FireworksSentenceOffersEachAnswerOnce() => Assert.Equal(["cat", "cow", "dog"], CreateSentence().MakeWordChoicesList().Order());

    [Fact]
    public void FireworksSentenceCapitalisesItsFirstWordAndThePronounI()
    {
        var sentence = CreateSentence();
        sentence.MakeWordsThatAreNotAnswers().ForEach(word => sentence.FillClozeSentence(word.Index));
        Assert.Equal("Now I see a <#291979>cow</color> .", string.Join(' ', sentence.MakeSentenceWithPreviewTexts(["cow"])));
    }

    private static FireworksSentenceInstance CreateSentence()
    {
        // Index 4 is "dog", the answer. With 3 choices wanted, "cat" and "cow" join it: the "dog"
        // among the distractions adds no second one, and "pig" is left over.
        var cloze = new CurriculumClozeStructure { ClozeIndices = [4], DistractionWords = ["cat", "dog", "cow", "pig"] };
        return new FireworksSentenceInstance("What is it?", ["now", "I", "see", "a", "dog", "."], 3, cloze, []);
    }
}
