using System.Collections.Generic;
using System.Linq;
using Client.Learning;
using Client.TeacherPlatform;
using Tests.Support;
using Velmont.Curriculum.Data.Objects;
using Xunit;

namespace Tests.Learning;

public sealed class SimilarWordsTests : EndToEndTestBase
{
    [Fact]
    public void SimilarWordsAreLeftOutIfEnoughWordsRemain()
    {
        CollectionManager.InitializeNonAsync(Collection.GameWorld);
        var birds = Words("bird", "hen", "duck", "cow", "penguin");
        Assert.Equal("hen, duck, cow, penguin", Texts(SimilarWords.LeaveOut(birds, 2)));
        Assert.Equal(5, SimilarWords.LeaveOut(birds, 5).Count);
        Assert.Equal("bird, cow", Texts(SimilarWords.TakeDissimilar(birds, 2)));
        Assert.Equal("hen, duck, cow", Texts(SimilarWords.TakeDissimilar(birds, 3)));
        Assert.Equal(5, SimilarWords.TakeDissimilar(birds, 5).Count);
        Assert.True(SimilarWords.AreSimilar("please", "thank you"));
        Assert.False(SimilarWords.AreSimilar("cow", "hen"));
    }

    private static string Texts(List<CurriculumWord> words) => string.Join(", ", words.Select(static word => word.Text));

    private static CurriculumWord[] Words(params string[] texts) =>
        [.. texts.Select(static text => CollectionManager.CurriculumWordCollection.First(word => word.Text == text))];
}
