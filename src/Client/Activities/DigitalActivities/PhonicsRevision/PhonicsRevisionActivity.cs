using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Screens.Common;

namespace Client.Activities.DigitalActivities.PhonicsRevision;

/// <summary>Up to four cards side by side, each with a letter to remember. It lasts until the teacher goes on.</summary>
public sealed class PhonicsRevisionActivity(PhonicsWordListActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<PhonicsRevisionScene, PhonicsWordListAssetLoader, PhonicsWordListActivityData>(activityData, activity, null)
{
    private const int MaximumWordsToShow = 4;
    private const float Span = 1450;

    private PhonicsRevisionCard _cardMaster = null!;

    public Narration Narration => field ??= new Narration(this);

    public override bool ShouldShowLoadingIcon => false;

    public override CommonUI.DisplayMode CommonUIDisplayMode => WrenfoldApp.IsWorld ? CommonUI.DisplayMode.InGame : CommonUI.DisplayMode.HIDDEN;

    protected override void CreatePhysicals() => _cardMaster = new PhonicsRevisionCard(this, Narration);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return AssetLoader.LoadAssets();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        var entries = ActivityData.Words.Where(static entry => entry is { Word: not null, Phonic: not null }).Take(MaximumWordsToShow).ToList();
        foreach (var (place, entry) in entries.Index())
        {
            var card = _cardMaster.Copy();
            var word = entry.Word!;
            var phonic = entry.Phonic!;
            card.SetAsElement(word.Text!, phonic.Grapheme!.Symbol!, AssetLoader.Get<WordAssets>(word)!, AssetLoader.Get<PhonemeAssets>(phonic.Phoneme!));
            card.LocalPosition = new Vector3(Span / (entries.Count + 1) * (place + 1) - Span / 2, 50, 0);
            Flourish.Arrive(card.SceneObject, 0.07f * place);
        }

        yield return NewTransient();
    }
}
