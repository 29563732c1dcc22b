using Client.Layouts.Activities.Monster.Physicals.PhonicsItem;

namespace Client.Activities.Monster.Physicals;

/// <summary>The letters of one phonic, shown on the sign, over a spell or at the tutor's hand.</summary>
public sealed class PhonicsItem(MonsterActivity activity) : PhonicsSlot(activity)
{
    private PhonicsItemLayout _layout = null!;
    private float _defaultFontSize;

    public override object PrefabKey => Activity.ActivityVariant.PhonicsItem;

    public static PhonicsItem Spawn(MonsterActivity activity, string text)
    {
        var item = activity.CloneMaster<PhonicsItem>();
        item._layout.Text.Text = text;
        return item;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new PhonicsItemLayout(SceneObject);
        _defaultFontSize = _layout.Text.FontSize;
    }

    // Changes the font size instead of the object's scale, so that the layout makes room for the larger text.
    protected override void SetSize(float factor) => _layout.Text.FontSize = _defaultFontSize * factor;
}
