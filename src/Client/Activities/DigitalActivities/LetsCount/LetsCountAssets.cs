using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Backgrounds = Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Backgrounds;
using Icons = Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Icons;
using Insets = Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Insets;
using ShapeKeys = Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Shapes;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The looks of one run: a colour and a shape, both drawn by chance.</summary>
public sealed class LetsCountAssets
{
    private static readonly (Backgrounds, Insets)[] Colours =
    [
        (Backgrounds.BgBlue, Insets.InsetBarBlue), (Backgrounds.BgGreen, Insets.InsetBarGreen),
        (Backgrounds.BgPink, Insets.InsetBarPink), (Backgrounds.BgYellow, Insets.InsetBarYellow),
    ];

    private static readonly (Icons, ShapeKeys)[] Forms =
    [
        (Icons.IconCross, ShapeKeys.ShapeCross), (Icons.IconDiamond, ShapeKeys.ShapeDiamond), (Icons.IconHeart, ShapeKeys.ShapeHeart),
        (Icons.IconSquare, ShapeKeys.ShapeSquare), (Icons.IconStar, ShapeKeys.ShapeStar),
    ];

    public LetsCountAssets(Scope scope)
    {
        var (background, inset) = Colours[Rand.NextInt(Colours.Length)];
        var (icon, shape) = Forms[Rand.NextInt(Forms.Length)];
        BackgroundImage = Asset.LoadAsync<Sprite>(background, scope);
        InsetImage = Asset.LoadAsync<Sprite>(inset, scope);
        IconImage = Asset.LoadAsync<Sprite>(icon, scope);
        ShapeImage = Asset.LoadAsync<Sprite>(shape, scope);
        Loading = scope.NewBarrier(BackgroundImage, InsetImage, IconImage, ShapeImage);
    }

    public Transient Loading { get; }

    public Future<Sprite> BackgroundImage { get; }

    public Future<Sprite> InsetImage { get; }

    public Future<Sprite> IconImage { get; }

    public Future<Sprite> ShapeImage { get; }
}
