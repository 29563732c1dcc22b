using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>An activity that lesson plans can name.</summary>
/// <param name="Sheet">The entry that describes it.</param>
/// <param name="Game">The name of the game that it starts on the screen; empty for an activity on the carpet.</param>
/// <param name="Data">The kind of data that it is played with, or null for none.</param>
/// <param name="Needs">The teaching materials.</param>
internal sealed record Activity(SheetEntry Sheet, string Game, ActivityDataSourceType? Data, string[] Needs, DocumentLink<ActivityDocument> Link);
