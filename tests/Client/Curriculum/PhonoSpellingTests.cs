/*
 * Checks the sequence of clips and pauses with which a word is sounded out, and how an emphasised
 * sound changes it. The constructor puts tiny clips for three sounds and one word into
 * ContentPack, along with the assets that link an ID to its clip. The tests build words from these
 * IDs, so the IDs in Phonic and in the constructor have to match.
 */
using System.Linq;
using Client.CurriculumObjects;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Tests.Support;
using Velmont.Curriculum.Data.Objects;
using Xunit;

namespace Tests.Curriculum;

/// <summary>Tests of the audio that sounds words out.</summary>
public sealed class PhonoSpellingTests : HostTestBase
{
    public PhonoSpellingTests()
    {
        // The clips last 1, 2, 3 and 4 hundredths of a second.
        string[] ids = ["a", "b", "c", "word"];
        CurriculumAssetMap.Initialize(new CurriculumAssetMap
        {
            Paths = [.. ids.Select(static id => new CurriculumAssetMap.AssetMapping { ID = id, Path = $"Maps/{id}.asset" })],
        });
        ContentPack.Put("Clips/picture", new Texture(1, 1));
        foreach (var (place, id) in ids.Index())
        {
            // The word's asset also names a picture, for which the texture above is stored. The
            // assets and clips are stored without the file extension that the paths have.
            var kind = id == "word" ? nameof(CurriculumWordAssetMapping) : nameof(PhonemeAssetMapping);
            var texture = id == "word" ? ",\"TexturePath\":\"Clips/picture.png\"" : "";
            ContentPack.Put<AuthoredAsset>(
                $"Maps/{id}", $$"""{"type":"{{kind}}","CurriculumDocumentId":"{{id}}","AudioClipPath":"Clips/{{id}}.wav"{{texture}}}""");
            // At 10000 samples a second, the clip at place 1 has 200 samples and lasts 0.02
            // seconds.
            ContentPack.Put($"Clips/{id}", AudioClip.Create(id, 100 * (place + 1), 1, 10000));
        }
    }

    /// <summary>The expected steps are clips, each with the index of the text that grows on the flash card, and pauses in seconds.</summary>
    [Theory]
    [InlineData(-1, "a0 1 b1 1 c2 1 word3 1.5 a0 1 b1 1 c2 1 word3", 7700)]
    [InlineData(0, "a0 1 a0 1 a0 1 word1 2.8333 a0 1 a0 1 a0 1 word1", 8973)]
    [InlineData(1, "a0 1 b1 1 c2 1 word3 1.5 a0 1 b1 1 b1 1 b1 1 c2 1 word3", 9740)]
    [InlineData(2, "word0 1.5 c1 1 c1 1 c1 1 1 word0 1.5 c1 1 c1 1 c1 1", 10260)]
    public void PhonicAudioQueueRepeatsTheEmphasisedSound(int emphasis, string expected, int milliseconds)
    {
        var word = new CurriculumWord { ID = "word", Phonics = [Phonic("a"), Phonic("b"), Phonic("c")] };
        var loading = word.LoadPhonicAudioQueue(emphasis);
        // The queue is loaded asynchronously, so its value is read only after loading has ended.
        UntilEnded(loading);
        var steps = loading.Value.Select(
            static item => item.Type == AudioQueueItem.QueuedAudioType.Pause ? $"{item.Duration}" : $"{item.Clip!.Name}{item.TextIndex}");
        Assert.Equal(expected, string.Join(' ', steps));
        Assert.Equal(milliseconds, loading.Value.GetTotalDuration());
    }

    [Fact]
    public void PhonoSpellingIgnoresAnInvalidEmphasisIndex()
    {
        var word = new CurriculumWord { Phonics = [Phonic("a")] };
        // The only sound of a word is both its first and its last; it counts as the initial one.
        // Index 1 is past the end, which gives None and the single error below.
        Assert.Equal(PhonoSpellingExtensions.EmphasisType.InitialSound, PhonoSpellingExtensions.FindEmphasisType(word, 0));
        Assert.Equal(PhonoSpellingExtensions.EmphasisType.None, PhonoSpellingExtensions.FindEmphasisType(word, 1));
        Assert.Equal(["Unrecognised emphasis index of 1. Defaulting to no emphasis"], TakeErrors());
    }

    private static CurriculumPhonic Phonic(string sound) => new() { Phoneme = new CurriculumPhoneme { ID = sound } };
}
