// Namespaces such as Client.Localisation hide others of the same short name.
global using Language = Tech.Localisation.Language;
