using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities;

/// <summary>Shows the page that closes a finished book, on which friends cheer.</summary>
public static class BookEnding
{
    private const float Seconds = 4;

    /// <summary>The time after which a tap closes the page. An eager child is still tapping when it appears.</summary>
    private const float MinimumSeconds = 1;

    /// <summary>A routine that ends when the page has been visible for a few seconds, or when the child taps.</summary>
    /// <param name="book">The activity that reads the book.</param>
    /// <param name="page">The page, which covers everything else. It stays visible.</param>
    public static IEnumerator Show(Scope book, SceneObject page)
    {
        page.Active = true;
        FMODEvent.PlayOneShot(book, FMOD.Banks.Student.sfx.Character.Student.Cheer);
        yield return MinimumSeconds;
        var end = book.NewTimerf(Seconds - MinimumSeconds);
        while (!end.IsDeleted && !VelmontInput.GetMouseButtonDown(0))
            yield return null;
    }
}
