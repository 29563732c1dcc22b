/*
 * Builds one picture that exercises the engine's flat renderers: cards, masks, panels, lines, a
 * trail and particles. Build sets the camera and then calls one method for each group, which adds
 * its own label and objects at fixed places. The groups share no state, so each can be changed
 * alone as long as it stays within its area. AddObject creates and places the objects, and the
 * pictures on the sprites are drawn in code by RoundCard, Disc and Panel. Circling moves the
 * object that leaves the trail.
 */
using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Sprites with sorting orders, masks, slicing and tiling, and with them lines, a trail and particles.</summary>
public sealed class Sprites : GalleryScene
{
    /// <summary>
    /// Late enough for the trail (0.7) and the longest-lived particles (1.3) to have reached their
    /// full extent.
    /// </summary>
    public override float ShotAfter => 1.5f;

    public override void Build()
    {
        // The argument is the visible height in world units, so y runs from about -3.92 to 3.92.
        // The labels at 3.55 and the fountain at -3.4 just fit.
        Picture.FlatCamera(7.84f);
        AddCards();
        AddMasks();
        AddPanels();
        AddLines();
        AddParticles();
    }

    /// <summary>
    /// A smaller z is nearer to the camera. The yellow card (z 1) must cover the blue (z 2) and the
    /// red one (z 3), as all have order 0. The green card is the farthest (z 9), but its order 1
    /// puts it above them.
    /// </summary>
    private static void AddCards()
    {
        Picture.Label("Equal orders: the near card covers", new Vector3(-3.5f, 3.55f, 0), 0.3f);
        Card("#5CC8F5", new Vector3(-4.3f, 2.3f, 2), 0);
        Card("#FFC94D", new Vector3(-3.6f, 2.0f, 1), 0);
        Card("#E8637A", new Vector3(-2.9f, 2.3f, 3), 0);
        Card("#74CB5B", new Vector3(-2.2f, 1.9f, 9), 1);
    }

    private static void AddMasks()
    {
        Picture.Label("Masks cut orders 1 to 3 only", new Vector3(2.9f, 3.55f, 0), 0.3f);
        // One column for each order from 0 to 4, with a card visible inside its mask above and one
        // visible outside it below. The colours alternate so that neighbouring columns stay
        // distinct.
        for (var order = 0; order < 5; order++)
        {
            var inside = Card(order is 1 or 3 ? "#FFC94D" : "#9A8CF0", new Vector3(0.9f + order, 2.5f, 0), order);
            inside.MaskUse = MaskUse.VisibleInside;
            var outside = Card(order is 1 or 3 ? "#FFC94D" : "#9A8CF0", new Vector3(0.9f + order, 1.2f, 0), order);
            outside.MaskUse = MaskUse.VisibleOutside;
            // These heights must match those of the two cards above, or the masks miss them.
            foreach (var height in new[] { 2.5f, 1.2f })
            {
                var mask = AddObject("Mask", new Vector3(0.9f + order, height, 0)).Add<SpriteMask>();
                mask.Sprite = Disc();
                // All masks have the same range, so only the card's order makes a difference
                // between columns. By the label, both bounds are exclusive: 0 and 4 leave orders
                // 1, 2 and 3 to be cut.
                mask.HasRange = true;
                mask.BackOrder = 0;
                mask.FrontOrder = 4;
            }
        }
    }

    private static void AddPanels()
    {
        Picture.Label("Simple, sliced, tiled", new Vector3(-3.5f, 0.7f, 0), 0.3f);
        var sprite = Panel();
        // This one keeps the sprite's own square size. The other two are set to 1.8 by 1.2, which
        // makes visible how each mode fills the extra width.
        AddObject("Simple", new Vector3(-5, -0.3f, 0)).Add<SpriteRenderer>().Sprite = sprite;
        foreach (var (mode, x) in new[] { (SpriteMode.Sliced, -3.5f), (SpriteMode.Tiled, -1.4f) })
        {
            var renderer = AddObject(mode.ToString(), new Vector3(x, -0.3f, 0)).Add<SpriteRenderer>();
            renderer.Sprite = sprite;
            renderer.Mode = mode;
            renderer.Size = new Vector2(1.8f, 1.2f);
        }
    }

    private static void AddLines()
    {
        Picture.Label("Lines and a trail", new Vector3(-3.5f, -1.4f, 0), 0.3f);
        // The object stays at the origin, so the points below read as positions in the scene.
        var line = AddObject("Line", default).Add<LineRenderer>();
        line.SharedMaterial = new Material(Shader.Find("LineShader")!);
        line.Points = [new(-5.4f, -3.3f, 0), new(-4.8f, -2f, 0), new(-4.2f, -3.3f, 0), new(-3.6f, -2f, 0)];
        line.StartWidth = 0.1f;
        line.EndWidth = 0.35f;
        line.CornerVertices = 6;
        line.CapVertices = 6;
        line.Colors = new Gradient(Color.FromHex("#4FB04A"), Color.FromHex("#FFC94D"));
        var frame = AddObject("Frame", default).Add<LineRenderer>();
        frame.SharedMaterial = line.SharedMaterial;
        // The fifth point repeats the first one, which closes the rectangle.
        frame.Points = [new(-3, -3.3f, 0), new(-3, -2.1f, 0), new(-1.6f, -2.1f, 0), new(-1.6f, -3.3f, 0), new(-3, -3.3f, 0)];
        frame.StartWidth = 0.12f;
        frame.EndWidth = 0.12f;
        frame.CornerVertices = 4;
        frame.CapVertices = 4;
        frame.Colors = new Gradient(Color.FromHex("#7A5CE0"), Color.FromHex("#7A5CE0"));
        var flyer = AddObject("Flyer", new Vector3(0, -2.6f, 0));
        flyer.Add<Circling>();
        var trail = flyer.Add<TrailRenderer>();
        trail.SharedMaterial = line.SharedMaterial;
        trail.Time = 0.7f;
        trail.PointDistance = 0.05f;
        trail.StartWidth = 0.3f;
        // Both colours have the same hue, but the second has an alpha of 00, so the trail fades
        // out without changing its tint.
        trail.Colors = new Gradient(Color.FromHex("#E8637A"), Color.FromHex("#E8637A00"));
    }

    private static void AddParticles()
    {
        Picture.Label("Particles", new Vector3(3.2f, 0.2f, 0), 0.3f);
        var fountain = AddObject("Fountain", new Vector3(3.2f, -3.4f, 0));
        // Tips the fountain by a quarter turn so that its forward axis, along which the particles
        // leave, points upwards.
        fountain.Transform.LocalEuler = new Vector3(-90, 0, 0);
        var system = fountain.Add<ParticleSystem>();
        system.SharedMaterial = new Material(Shader.Find("ParticleAlphaNoDepth")!) { MainTexture = Picture.Glow() };
        system.StartLifetime = new FloatRange(0.8f, 1.3f);
        system.StartSpeed = new FloatRange(4, 5.5f);
        system.StartSize = new FloatRange(0.15f, 0.4f);
        system.ShapeAngle = 18;
        system.ShapeSize = new Vector3(0.1f);
        system.Gravity = 0.8f;
        // With lifetimes from 0.8 to 1.3, between 96 and 156 particles are alive at a time.
        system.Rate = 120;
        system.StartColors = new Gradient(Color.FromHex("#5CC8F5"), Color.FromHex("#7A5CE0"));
        // White fading to transparent changes the opacity only, so each particle keeps the blue or
        // violet it started with.
        system.ColorOverLife = new Gradient(Color.White, Color.White.WithAlpha(0));
    }

    private static SceneObject AddObject(string name, Vector3 place)
    {
        var sceneObject = new SceneObject(name);
        sceneObject.Transform.Position = place;
        return sceneObject;
    }

    private static SpriteRenderer Card(string colour, Vector3 place, int order)
    {
        var renderer = AddObject("Card", place).Add<SpriteRenderer>();
        renderer.Sprite = RoundCard();
        renderer.Color = Color.FromHex(colour);
        renderer.SortingOrder = order;
        return renderer;
    }

    /// <summary>
    /// Drawn in white because the renderer's colour tints it. The shape ends 2 pixels before each
    /// edge of the texture, which leaves room for its smooth outline.
    /// </summary>
    private static Sprite RoundCard() => new(Picture.Draw(100, 130, static canvas =>
    {
        using var paint = Picture.Paint("#FFFFFF");
        canvas.DrawRoundRect(2, 2, 96, 126, 18, 18, paint);
    }));

    /// <summary>
    /// The disc is 80 pixels across and the card 100 by 130, so a masked card shows as a disc or as
    /// a card with a hole.
    /// </summary>
    private static Sprite Disc() => new(Picture.Draw(90, 90, static canvas =>
    {
        using var paint = Picture.Paint("#FFFFFF");
        canvas.DrawCircle(45, 45, 40, paint);
    }));

    private static Sprite Panel()
    {
        var texture = Picture.Draw(90, 90, static canvas =>
        {
            using var lip = Picture.Paint("#C9D6F0");
            using var face = Picture.Paint("#FFFFFF");
            using var dot = Picture.Paint("#FFC94D");
            // The order matters: the face is 8 pixels shorter than the lip and covers all but a
            // strip at the bottom.
            canvas.DrawRoundRect(0, 0, 90, 90, 28, 28, lip);
            canvas.DrawRoundRect(0, 0, 90, 82, 28, 28, face);
            canvas.DrawCircle(45, 42, 9, dot);
        });
        // The borders leave a centre of 30 by 26 pixels, which holds the whole dot, and keep the
        // corners of radius 28 out of it. Slicing therefore stretches the dot, and tiling repeats
        // it.
        return new Sprite(texture, new Rect(0, 0, 90, 90), new Vector2(0.5f), border: new Vector4(30, 34, 30, 30));
    }

    private sealed class Circling : ScriptComponent
    {
        protected override void EachFrame()
        {
            // The place follows from the clock alone, not from the frame rate. At 7 radians per
            // second a round takes about 0.9 seconds, so a trail of 0.7 seconds covers some 78 per
            // cent of the ellipse and leaves its end visible.
            var (sin, cos) = MathF.SinCos((float)Clock.Game * 7);
            Transform.Position = new Vector3(0.3f + cos * 0.8f, -2.7f + sin * 0.6f, 0);
        }
    }
}
