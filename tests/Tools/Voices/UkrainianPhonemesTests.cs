using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests the phonemes that the speech program gets for the tutor's Ukrainian lines.</summary>
public sealed class UkrainianPhonemesTests
{
    /// <summary>
    /// The single letter "в" joins the next word, and "що" without an accent gets no apostrophe.
    /// </summary>
    [Theory]
    [InlineData("Молоде\u0301ць!", "[[mOlOd'Ets]]!")]
    [InlineData("Твоя\u0301 че\u0301рга.", "[[tvOj'a]] [[tS'ERha]].")]
    [InlineData("Сядь, будь ла\u0301ска", "[[s|;'ad;]], [[b'ud;]] [[l'aska]]")]
    [InlineData("З’я\u0301виться в не\u0301ї", "[[zj'avyts:|;a]] [[wn'Eji]]")]
    [InlineData("що ще, що\u0301?", "[[StSO]] [[StS'E]], [[StS'O]]?")]
    public void UkrainianWordsKeepTheirMarkedStress(string text, string phonemes) => Assert.Equal(phonemes, UkrainianPhonemes.Transcribe(text));
}
