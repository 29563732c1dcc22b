/*
 * Lays out a table of labelled rows, each with a line, two marks and a ball, and sets the balls in
 * motion with Glidex. Build uses the value of an easing type as its row number, and AddRow places
 * the ball before a tween reads its position. The easing curves repeat through their loop type,
 * while Repeat starts punch and shake anew whenever they complete.
 */
using System;
using System.Collections.Generic;
using Client.EntrySequence;
using GameEngine;

namespace Gallery;

/// <summary>A ball for each easing curve, and one each for the punch and the shake tween. All must come to rest on their marks.</summary>
public sealed class Tweens : GalleryScene
{
    private const int Rows = 17;
    private const float Distance = 300;
    private const float Seconds = 2;

    private static readonly string[] Colours = ["#E8637A", "#FF9A4D", "#FFC94D", "#74CB5B", "#37C2B4", "#3FA9F5", "#9A7BE8"];

    private static readonly Sprite Mark = new(Picture.Draw(64, 64, static canvas =>
    {
        using var ring = Picture.Paint("#A9C8DE");
        ring.IsStroke = true;
        ring.StrokeWidth = 5;
        canvas.DrawCircle(32, 32, 28, ring);
    }));

    private readonly Sprite[] _balls = Array.ConvertAll(Colours, Ball);
    private InterfaceStage _stage = null!;

    /// <summary>
    /// With a delay of 1 and a duration of 2, the first run ends at 3, so it is over by 3.5.
    /// </summary>
    public override float ShotAfter => 3.5f;

    public override void Build()
    {
        _stage = new InterfaceStage("#EAF5FC");
        SetupApplicationSequence.HookIntoFrames();
        foreach (var type in Enum.GetValues<Glidex.EaseType>())
        {
            if (type != Glidex.EaseType.punch)
                MoveBackAndForth(AddRow((int)type, type.ToString()), type);
        }

        // Shake takes the row after punch, so an easing type with the value punch + 1 would land
        // on the same row.
        const int PunchRow = (int)Glidex.EaseType.punch;
        Repeat(AddRow(PunchRow, "punch", atEnd: true), static (ball, args) => Glidex.PunchPosition(ball, args), amount: -10);
        Repeat(AddRow(PunchRow + 1, "shake", atEnd: true), static (ball, args) => Glidex.ShakePosition(ball, args), amount: 2);
    }

    /// <summary>Starts a tween, and starts it again after each end.</summary>
    private static void Repeat(SceneObject ball, Action<SceneObject, Dictionary<string, object?>> start, float amount) => start(ball, Glidex.Hash(
        "x", amount, "time", Seconds, "delay", 1, "oncomplete", (Action<object?>)(_ => Repeat(ball, start, amount))));

    /// <summary>
    /// The target is the ball's local start plus Distance, which is also the gap between the marks,
    /// so the ball turns round on the second mark.
    /// </summary>
    private static void MoveBackAndForth(SceneObject ball, Glidex.EaseType type) => Glidex.MoveTo(ball, Glidex.Hash(
        "x", ball.Transform.LocalPosition.X + Distance, "time", Seconds, "easetype", type, "islocal", true, "looptype", "pingPong", "delay", 1));

    private SceneObject AddRow(int number, string name, bool atEnd = false)
    {
        // Integer division gives the column and the remainder the row: for number 20, 20 / 17 = 1
        // makes x 200, and 20 % 17 = 3 makes y 225.
        var x = number / Rows * 560 - 360f;
        var y = 360 - number % Rows * 45f;
        var label = _stage.AddText(name, x - 100, y, 170, 40, 20);
        label.Alignment = UiAlignment.MiddleRight;
        var line = _stage.AddImage("Line", x + 20 + Distance / 2, y, Distance, 4, null);
        line.Color = Color.FromHex("#C9DFEE");
        foreach (var end in new[] { 0, Distance })
            _stage.AddImage("Mark", x + 20 + end, y, 34, 34, Mark);
        return _stage.AddImage(name, x + 20 + (atEnd ? Distance : 0), y, 30, 30, _balls[number % _balls.Length]).SceneObject;
    }

    private static Sprite Ball(string colour) => new(Picture.Draw(64, 64, canvas =>
    {
        using var skin = Picture.Paint(colour);
        using var shine = Picture.Paint("#80FFFFFF");
        canvas.DrawCircle(32, 32, 31, skin);
        canvas.DrawOval(23, 20, 9, 6, shine);
    }));
}
