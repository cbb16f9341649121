@echo off
rem Builds the game when something has changed, and opens it.
setlocal
pushd "%~dp0"
where dotnet >nul 2>nul || (echo The .NET 10 SDK is missing: https://dotnet.microsoft.com/download & exit /b 1)
echo Building the game.
dotnet build app -c Play -v quiet -nologo || exit /b 1
popd
dotnet "%~dp0artifacts\bin\App\play\HarnockAndZindle.dll" %*
