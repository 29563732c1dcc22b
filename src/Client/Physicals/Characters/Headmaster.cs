using Client.Stories;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Physicals.Characters;

/// <summary>The head of the school. Not used at present.</summary>
public sealed class Headmaster(Scope scope) : StudentBot(scope, ActorNames.Headmaster, Gender.Girl);
