/*
 * Colours an empty box by whether its phonic is the next one to find, and resizes it for the pulse
 * that PhonicsSlot runs.
 */
using System.Numerics;
using Client.Layouts.Activities.Monster.Physicals.PhonicsBlank;

namespace Client.Activities.Monster.Physicals;

/// <summary>An empty box on the sign, for a phonic that has not been found yet.</summary>
public sealed class PhonicsBlank(MonsterActivity activity) : PhonicsSlot(activity)
{
    private PhonicsBlankLayout _layout = null!;
    private Vector2 _defaultSize;

    public override object PrefabKey => Activity.ActivityVariant.PhonicsBlank;

    public static PhonicsBlank Spawn(MonsterActivity activity) => activity.CloneMaster<PhonicsBlank>();

    public void SetAsNext(bool isNext) =>
        _layout.Image.Color = isNext ? MonsterActivitySettings.PhonicsNextColor : MonsterActivitySettings.PhonicsNotNextColor;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new PhonicsBlankLayout(SceneObject);
        // SetSize multiplies this stored size and not the current one, so pulses do not add up,
        // even when one is cut short, and a factor of 1 restores the box.
        _defaultSize = _layout.Rect.SizeDelta;
    }

    protected override void SetSize(float factor) => _layout.Rect.SizeDelta = _defaultSize * factor;
}
