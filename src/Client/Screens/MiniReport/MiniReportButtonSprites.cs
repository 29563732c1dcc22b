using System.Collections;
using System.Linq;
using Client.Assets.Screens.Common_;
using Client.Learning;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.MiniReport;

/// <summary>The sprites of the button that opens the report, which has a star once there is progress to report.</summary>
public sealed class MiniReportButtonSprites(Scope scope)
{
    // Each pair contains the normal and the pressed sprite.
    private static readonly EnglishSkillIcons[] Progress = [EnglishSkillIcons.ButtonMiniReport, EnglishSkillIcons.ButtonMiniReportDown];
    private static readonly EnglishSkillIcons[] NoProgress =
        [EnglishSkillIcons.ButtonMiniReportNoProgression, EnglishSkillIcons.ButtonMiniReportDownNoProgression];

    public IEnumerator Initialise()
    {
        yield return scope.NewBarrier([.. Progress.Concat(NoProgress).Select(key => Asset.LoadAsync<Sprite>(key, scope))]);
    }

    public void UpdateIcon(UiButton button)
    {
        var sprites = SessionProgressionTracker.GetSessionResults().Exists(static result => result.Result > 0) ? Progress : NoProgress;
        button.Get<UiImage>()!.Sprite = scope.Assets.Get<Sprite>(sprites[0]);
        button.PressedSprite = scope.Assets.Get<Sprite>(sprites[1]);
    }
}
