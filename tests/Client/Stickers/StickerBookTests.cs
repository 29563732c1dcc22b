using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.StickerBook;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Stickers;

public sealed class StickerBookTests : EndToEndTestBase
{
    private const float BeyondTheRightEdge = 564;

    private static StickerBookPhysical Book => ((StickerBookScreen)ScreenManager.Current!).Book;

    /// <summary>The numbers of the words in the tray.</summary>
    private static string TrayContent =>
        string.Concat(Book.Tray.Stickers.Select(static sticker => FirstWords.FindIndex(word => word.ID == sticker.StickerToCreate.StickerId)));

    [Fact]
    public void StickerBookKeepsStickersOnTheirPageAndInTheirOrder()
    {
        EnterAndOpenBookWith(stickers: 8);
        Assert.Equal("012345", TrayContent);
        DragSticker(0, OnPage(-276, -104));
        DragSticker(1, OnPage(BeyondTheRightEdge, -84));
        Assert.Equal("234567", TrayContent);
        Assert.False(Find("TrayRight").Get<UiButton>()!.Interactable);
        DragSticker(4, OnPage(-56, -154));
        DragSticker(5, OnPage(124, -124));
        Shot("stickers");

        Tap("PreviousPageButton");
        Tap("NextPageButton");
        ShotAfter("stickers-turning", seconds: 0.35f);
        Wait(1);
        Assert.Empty(All(NameOf(0)));
        DragSticker(2, OnPage(24, -84));
        Tap("PreviousPageButton");
        ShotAfter("stickers-turning-back", seconds: 0.25f);
        Wait(1);
        DragSticker(4, PlaceOf(Find(NameOf(3))) + ToPixels(40, 0));
        Tap("CloseButton");

        Assert.Equal([1, 1, 2, -1, -1, 1], FirstWords[..6].ConvertAll(static word => PlayerStickerTracker.GetInstance().All[word.ID.ToString()!].Page));
        Open();
        Assert.Equal("3467", TrayContent);
        Assert.InRange(Vector2.Distance(OnPage(-276, -104), PlaceOf(Find(NameOf(0)))), 0, 2);
        // The sticker that was dropped beyond the edge lies at the edge.
        Assert.InRange(PlaceOf(Find(NameOf(1))).X, OnPage(324, 0).X, OnPage(424, 0).X);
    }

    [Fact]
    public void StickerBookTrayMovesStickersBetweenItsPages()
    {
        EnterAndOpenBookWith(stickers: 7);
        Tap("TrayRight");
        DragSticker(6, OnPage(-276, -84));
        Assert.Empty(TrayContent);
        Tap("TrayLeft");
        Assert.Equal("012345", TrayContent);
        DragSticker(6, PlaceOf(Find(NameOf(5))) + ToPixels(50, 0));
        Assert.Equal("012346", TrayContent);
        Tap("TrayRight");
        Assert.Equal("5", TrayContent);
    }

    [Fact]
    public void StickerBookSavesOnlyTheNewStickersOfItsTray()
    {
        EnterAndOpenBookWith(stickers: 5);
        for (var word = 5; word <= 6; word++)
        {
            Tap("CloseButton");
            var orders = Orders();
            PlayerStickerTracker.GetInstance().AddProgression(new() { [FirstWords[word].ID.ToString()!] = 2 });
            Open();
            Assert.Equal(word == 5 ? "501234" : "650123", TrayContent);
            Tap("CloseButton");
            Assert.Equal(orders, Orders()[..orders.Count]);
            Open();
        }

        List<int> Orders() => [.. PlayerStickerTracker.GetInstance().All.Values.Select(static sticker => sticker.PanelOrder)];
    }

    [Fact]
    public void StickerThatIsDroppedWhileAPageTurnsStaysOnTheNewPage()
    {
        EnterAndOpenBookWith(stickers: 2);
        Tap("NextPageButton");
        Drag(PlaceOf(Find(NameOf(0))), OnPage(-276, -104), steps: 4);
        ShotAfter("stickers-dropped-while-turning", seconds: 0.2f);
        Wait(1);
        Shot("stickers-dropped");
        Assert.InRange(Vector2.Distance(OnPage(-276, -104), PlaceOf(Find(NameOf(0)))), 0, 2);
        Tap("CloseButton");
        Assert.Equal(2, PlayerStickerTracker.GetInstance().All[FirstWords[0].ID.ToString()!].Page);
    }

    private static string NameOf(int word) => $"Sticker_{FirstWords[word].ID}";

    private static Vector2 ToPixels(float x, float y) => new Vector2(x, y) * GameCanvas.Canvas.ScaleFactor;

    /// <summary>The screen position of a point that is given in canvas units from the middle of the open page.</summary>
    private Vector2 OnPage(float x, float y) => PlaceOf(Find("MainPage")) + ToPixels(x, y);

    /// <summary>Starts the program, earns stickers and opens the book.</summary>
    /// <remarks>One more sticker has too few points, and another belongs to a word that no longer exists.</remarks>
    private void EnterAndOpenBookWith(int stickers)
    {
        StartAndEnter(Product.WrenfoldWorld);
        var points = new Dictionary<string, int> { ["gone"] = 9, [FirstWords[9].ID.ToString()!] = 1 };
        for (var i = 0; i < stickers; i++)
            points[FirstWords[i].ID.ToString()!] = 2 + i * 4;
        PlayerStickerTracker.GetInstance().AddProgression(points);
        Open();
    }

    private void Open()
    {
        Tap("Crest/Book");
        Find("Tray");
        Wait(0.5f);
    }

    private void DragSticker(int word, Vector2 to)
    {
        Drag(PlaceOf(Find(NameOf(word))), to);
        Wait(0.6f);
    }
}
