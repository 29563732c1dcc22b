using System.Collections.Generic;
using System.IO;
using System.Linq;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>All accounts of a backend. Those with a folder outlive it.</summary>
public sealed class AccountBook
{
    private readonly string? _folder;
    private readonly Dictionary<string, Account> _accounts = [];

    internal AccountBook(string? folder)
    {
        _folder = folder;
        if (folder != null)
            Directory.CreateDirectory(folder);
        foreach (var name in AccountTemplate.Names)
            Add(Load(name) ?? AccountTemplate.Create(name, name));
    }

    public IReadOnlyList<Account> All
    {
        get
        {
            lock (_accounts)
                return [.. _accounts.Values];
        }
    }

    public Account this[string name] => All.First(account => account.Name == name);

    public Account? WithId(string id) => All.FirstOrDefault(account => account.Id == id);

    /// <summary>Makes an account of its own for a test.</summary>
    public Account Create(string name, string template = "new")
    {
        var account = AccountTemplate.Create(template, name);
        Add(account);
        return account;
    }

    /// <summary>Writes down what has changed.</summary>
    internal void Save(Account account)
    {
        if (_folder == null)
            return;
        var file = FileOf(account.Name);
        lock (account.Data)
        {
            File.WriteAllText(file + ".new", account.Data.ToString(Formatting.Indented));
            File.Move(file + ".new", file, overwrite: true);
        }
    }

    private void Add(Account account)
    {
        lock (_accounts)
            _accounts[account.Name] = account;
    }

    private Account? Load(string name)
    {
        if (_folder == null || !File.Exists(FileOf(name)))
            return null;
        using var reader = new JsonTextReader(new StreamReader(FileOf(name))) { DateParseHandling = DateParseHandling.None };
        return new Account(name, JObject.Load(reader));
    }

    private string FileOf(string name) => Path.Combine(_folder!, name + ".json");
}
