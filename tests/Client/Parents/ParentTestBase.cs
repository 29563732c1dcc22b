using System.Linq;
using System.Text.RegularExpressions;
using Client.Screens;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tests.Support;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.Learning;

namespace Tests.Parents;

/// <summary>Base of tests of the screens that parents use in the World edition.</summary>
public abstract class ParentTestBase : EndToEndTestBase
{
    /// <summary>Registers right answers to a word that was read or heard.</summary>
    protected static void Answer(CurriculumWord word, int read, int heard)
    {
        for (var i = 0; i < read + heard; i++)
        {
            var category = i < read ? LearningCategory.ReadUnderstandWord : LearningCategory.ListenUnderstandWord;
            AdaptiveLearning.GetInstance().RegisterResult(word.ID, category, true);
        }
    }

    protected static string[] TextsBelow(SceneObject place) => [.. place.GetBelow<RichText>().Select(static text => text.Text)];

    protected void StartToWelcome()
    {
        Start(Product.WrenfoldWorld);
        GoOnToWelcome();
    }

    protected void GoOnToWelcome() => GoOnUntil(ScreenManager.CurrentIs<GenericScreen<WelcomeScreen>>);

    /// <summary>Answers the multiplication question that keeps children from what only parents may do, such as changing the settings.</summary>
    /// <param name="mistake">Is added to the correct result.</param>
    /// <param name="withReturn">Whether to press Return instead of the button.</param>
    protected void AnswerParentalGate(int mistake = 0, bool withReturn = false)
    {
        var factors = Regex.Match(Find("QuestionText").Get<RichText>()!.Text, @"(\d) x (\d)").Groups;
        Type("AnswerField", $"{int.Parse(factors[1].Value) * int.Parse(factors[2].Value) + mistake}");
        if (withReturn)
            InputFeed.Key(Key.Return);
        else
            Tap("SaveSettingsButton");
        Wait(0.1f);
    }

    /// <summary>Lets a parent extend the play time from the open report.</summary>
    protected void GrantPlayTime()
    {
        Tap("ContinueLearningButton");
        Tap("NextButton");
        AnswerParentalGate();
        Tap("OKButton");
    }
}
