using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Songs;

/// <summary>One of the kids of a timeline song.</summary>
/// <param name="stage">The kid's entry on the shared stage.</param>
/// <param name="family">The kid's entry in the family's sheet, if there is one.</param>
internal sealed class SongKid(SheetEntry stage, SheetEntry? family)
{
    public SheetEntry StageEntry { get; } = stage;

    public SheetEntry Entry { get; } = family ?? stage;

    /// <summary>The kid's name in sheets and scores, and the item tag of its gestures.</summary>
    public string Role => StageEntry.Text;

    /// <summary>The name of the avatar below the kid object.</summary>
    public string AvatarName => Role + " avatar";

    /// <summary>The singer of the score whose words the kid mouths.</summary>
    public string Voice => StageEntry["voice"];

    /// <summary>The gestures among which an item chooses; the first is the default.</summary>
    public IReadOnlyList<string> Gestures => Entry.List("gestures");

    public string GestureFor(SongItem item)
    {
        var gesture = item.FindSetting(Role) ?? Gestures[0];
        return Gestures.Contains(gesture) ? gesture : throw item.Entry.Fault($"\"{Role}\" has no gesture \"{gesture}\"");
    }
}
